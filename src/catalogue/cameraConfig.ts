import { translate, translateEndRental } from '@/localisation';

import { endRentalConfigs } from './endRentalConfigs';
import { isKeyOf } from './matchHardware';
import { type Picture, pictures } from './pictures';

export type CameraConfig = {
  /** Above and below the live picture. */
  topText: string;
  bottomText: string;
  /** The question about the taken photo. */
  confirmationText: string;
  /** Replaces `confirmationText` if the rider also rates the unit's condition. */
  cameraHeaderText?: string;
  confirmationButtonText?: string;
  /** The instruction sheet. */
  sheetHeaderText: string;
  sheetImageSource: Picture;
  sheetDescriptionText: string;
};

type PhotoPurpose = 'endRental' | 'damageReport';
type Sheet = 'Kayak' | 'Bike' | 'Scooter' | 'Locker' | 'Lawngame' | 'Default';

/** Products for which the camera shows the same texts. */
type ProductGroup = {
  /** A product belongs here if its name contains one of these. */
  nameParts: string[];
  /** The last part of the texts' keys, as in `cameraTextTopBike` and `sheetHeaderBike`. */
  camera: 'Bike' | 'Locker' | 'Noke';
  sheet: Sheet;
  /** These two replace the name of the product in `cameraHeaderText` and in `bottomText`. */
  headerItem?: string;
  bottomItem?: string;
};

/** The first match counts, so "bike room" is a locker, not a bike. */
const productGroups: ProductGroup[] = [
  { nameParts: ['noke'], camera: 'Noke', sheet: 'Bike', bottomItem: 'bike' },
  {
    nameParts: [
      't-handle lock',
      'bike locker',
      'triteq controller board',
      'velkaro controller board',
      'swing',
      'bike room',
    ],
    camera: 'Locker',
    sheet: 'Locker',
    bottomItem: 'locker',
  },
  { nameParts: ['axa lock', 'omni', 'bike'], camera: 'Bike', sheet: 'Bike', headerItem: 'bike' },
  {
    nameParts: ['acton nexus', 'scooter', 'kingmeter', 'acton m pro', 'okai'],
    camera: 'Bike',
    sheet: 'Scooter',
    headerItem: 'scooter',
    bottomItem: 'scooter',
  },
  {
    nameParts: [
      'cornhole',
      'table tennis',
      'bocce',
      'disc golf',
      'volleyball',
      'pickleball',
      'putting',
    ],
    camera: 'Bike',
    sheet: 'Lawngame',
  },
];
const otherProducts: ProductGroup = { nameParts: [], camera: 'Bike', sheet: 'Default' };

const defaultSheetImages = { endRental: pictures.kayakCamera, damageReport: pictures.bike };

/** The camera's texts and picture for the photo of a returned or a damaged unit. */
export function getCameraConfig(
  productName: string | null | undefined,
  purpose: PhotoPurpose = 'endRental',
): CameraConfig {
  const itemName = productName?.toLowerCase() ?? '';
  const sheetImages = isKeyOf(endRentalConfigs, itemName)
    ? endRentalConfigs[itemName].cameraSheetImages
    : undefined;
  return {
    ...(itemName === 'kayak' ? kayakTexts(purpose) : groupTexts(itemName, purpose)),
    sheetImageSource: (sheetImages ?? defaultSheetImages)[purpose],
  };
}

function kayakTexts(purpose: PhotoPurpose) {
  return {
    topText: translateEndRental('steps.photo.cameraTextTopKayak'),
    confirmationText: translateEndRental(
      purpose === 'damageReport'
        ? 'steps.photo.cameraConfirmationTextKayak'
        : 'steps.photo.endCameraTextTopKayak',
    ),
    bottomText: translateEndRental('steps.photo.cameraConstraintText', { itemName: 'kayak' }),
    ...translateSheet('Kayak', purpose),
  };
}

function groupTexts(itemName: string, purpose: PhotoPurpose) {
  const group = productGroups.find(({ nameParts }) =>
    nameParts.some(part => itemName.includes(part)),
  );
  const { camera, sheet, headerItem = itemName, bottomItem = itemName } = group ?? otherProducts;
  return {
    topText: translateEndRental(`steps.photo.cameraTextTop${camera}`),
    confirmationText: translateEndRental(`steps.photo.cameraConfirmationText${camera}`),
    bottomText: translateEndRental('steps.photo.cameraConstraintText', { itemName: bottomItem }),
    cameraHeaderText: translateEndRental(`steps.photo.cameraTextHeader${camera}`, {
      itemName: headerItem,
    }),
    confirmationButtonText: camera === 'Noke' ? translate('confirm') : undefined,
    ...translateSheet(sheet, purpose),
  };
}

function translateSheet(sheet: Sheet, purpose: PhotoPurpose) {
  const textGroup = purpose === 'damageReport' ? (`${sheet}Damage` as const) : sheet;
  return {
    sheetHeaderText: translateEndRental(`steps.photo.sheetHeader${textGroup}`),
    sheetDescriptionText: translateEndRental(`steps.photo.sheetDescription${textGroup}`),
  };
}
