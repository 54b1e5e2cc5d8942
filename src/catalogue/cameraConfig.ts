import { translate, translateEndRental as text } from '@/localisation';

import { endRentalConfigs } from './endRentalConfigs';
import { isKeyOf } from './matchHardware';
import { type Picture, pictures } from './pictures';

export type CameraConfig = {
  /** Above and below the live picture. */
  topText: string;
  bottomText: string;
  /** Questions about the taken photo; the second one is asked together with the unit's condition. */
  confirmationText: string;
  cameraHeaderText?: string;
  confirmationButtonText?: string;
  /** The instruction sheet. */
  sheetHeaderText: string;
  sheetImageSource: Picture;
  sheetDescriptionText: string;
};

/** Products whose photo is asked for with the same texts. */
type ProductGroup = {
  /** A product belongs here if its name contains one of these. */
  nameParts: string[];
  /** How the text keys for the camera and for the instruction sheet end. */
  camera: 'Noke' | 'Locker' | 'Bike';
  sheet: 'Bike' | 'Locker' | 'Scooter' | 'Lawngame' | 'Default';
  /** Replace the product's name in `cameraHeaderText` and in `bottomText`. */
  headerItem?: string;
  bottomItem?: string;
};

/** The first group that fits applies: "bike room" is a locker, not a bike. */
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
  mode: 'endRental' | 'damageReport' = 'endRental',
): CameraConfig {
  const itemName = productName?.toLowerCase() ?? '';
  const isDamage = mode === 'damageReport';
  const sheetImages = isKeyOf(endRentalConfigs, itemName)
    ? endRentalConfigs[itemName].cameraSheetImages
    : undefined;
  return {
    ...(itemName === 'kayak' ? kayakTexts(isDamage) : groupTexts(itemName, isDamage)),
    sheetImageSource: (sheetImages ?? defaultSheetImages)[mode],
  };
}

function kayakTexts(isDamage: boolean) {
  return {
    topText: text('steps.photo.cameraTextTopKayak'),
    confirmationText: text(
      isDamage ? 'steps.photo.cameraConfirmationTextKayak' : 'steps.photo.endCameraTextTopKayak',
    ),
    bottomText: text('steps.photo.cameraConstraintText', { itemName: 'kayak' }),
    ...sheetTexts('Kayak', isDamage),
  };
}

function groupTexts(itemName: string, isDamage: boolean) {
  const group = productGroups.find(({ nameParts }) =>
    nameParts.some(part => itemName.includes(part)),
  );
  const { camera, sheet, headerItem = itemName, bottomItem = itemName } = group ?? otherProducts;
  return {
    topText: text(`steps.photo.cameraTextTop${camera}`),
    confirmationText: text(`steps.photo.cameraConfirmationText${camera}`),
    bottomText: text('steps.photo.cameraConstraintText', { itemName: bottomItem }),
    cameraHeaderText: text(`steps.photo.cameraTextHeader${camera}`, { itemName: headerItem }),
    confirmationButtonText: camera === 'Noke' ? translate('confirm') : undefined,
    ...sheetTexts(sheet, isDamage),
  };
}

function sheetTexts(sheet: ProductGroup['sheet'] | 'Kayak', isDamage: boolean) {
  const damage = isDamage ? 'Damage' : '';
  return {
    sheetHeaderText: text(`steps.photo.sheetHeader${sheet}${damage}`),
    sheetDescriptionText: text(`steps.photo.sheetDescription${sheet}${damage}`),
  };
}
