import { translate, translateComponent } from '@/localisation';
import { readScanError, type ScanError } from '@/services/procedures/readErrors';
import type { QrCodeResult } from '@/services/records';
import { settings } from '@/services/settings';

/** A QR code holds a link that ends in the unit's code, or the code alone. */
export function extractQrId(text: string) {
  return text.includes(settings.QR_LINK_PREFIX) ? text.slice(text.indexOf('?') + 1) : text;
}

type Reason = { title: string; message: string };

/** The unit that a code leads to, or why it leads to none. */
export function readReply(reply: QrCodeResult | null): { hardwareId: string } | Reason {
  if (reply?.error) return describe(readScanError(reply.error));
  if (reply?.hardware?.gid) return { hardwareId: reply.hardware.gid };
  return { title: translate('error'), message: translate('invalidqrcode') };
}

function describe(error: ScanError): Reason {
  switch (error.kind) {
    case 'hibernating':
      return {
        title: error.title || translateComponent('cameraScanner.closed'),
        message: error.message || translateComponent('cameraScanner.systemInHibernation'),
      };
    case 'incomplete':
      return {
        title: translateComponent('cameraScanner.unavailable'),
        // English, as the rest of the sentence is in every language.
        message: `This ${error.missingPart} ${translateComponent('cameraScanner.missingChildHardware')}`,
      };
    case 'other':
      return { title: translate('error'), message: error.message };
  }
}
