import { translate, translateComponent } from '@/localisation';
import { readScanError, type ScanError } from '@/services/procedures/readErrors';
import type { QrCodeResult } from '@/services/records';
import { settings } from '@/services/settings';

/** A QR code holds a link that ends in the unit's code, or the code alone. */
export function extractQrId(text: string) {
  return text.includes(settings.QR_LINK_PREFIX) ? text.slice(text.indexOf('?') + 1) : text;
}

type ErrorTexts = { title: string; message: string };

/** The unit to open, or what to tell the rider if there is none. */
export function readQrCodeResult(result: QrCodeResult | null): { hardwareId: string } | ErrorTexts {
  if (result?.error) return explainError(readScanError(result.error));
  if (result?.hardware?.gid) return { hardwareId: result.hardware.gid };
  return { title: translate('error'), message: translate('invalidqrcode') };
}

function explainError(error: ScanError): ErrorTexts {
  switch (error.kind) {
    case 'hibernating':
      return {
        title: error.title || translateComponent('cameraScanner.closed'),
        message: error.message || translateComponent('cameraScanner.systemInHibernation'),
      };
    case 'incomplete':
      return {
        title: translateComponent('cameraScanner.unavailable'),
        // "This" needs no translation: the rest of the sentence is English in every language.
        message: `This ${error.missingPart} ${translateComponent('cameraScanner.missingChildHardware')}`,
      };
    case 'other':
      return { title: translate('error'), message: error.message };
  }
}
