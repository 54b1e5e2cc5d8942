import type { Mutations, Queries } from '@/services/procedures/contract';

import { SandboxError } from '../context';

/** The required fields of each procedure, as paths into its input. They may be empty strings. */
const requiredFields: Partial<Record<keyof Queries | keyof Mutations, string[]>> = {
  rental: ['query.limit'],
  getRentalStats: ['language'],
  rentalRoute: ['rental_id'],
  hardware: ['params.hardware_id.0'],
  allHardware: ['params.location_id', 'params.state'],
  freeRoamHardware: [
    'region.latitude',
    'region.longitude',
    'region.latitudeDelta',
    'region.longitudeDelta',
  ],
  tutorialByHardware: ['hardware_id'],
  stationIcon: ['stationId'],
  stationGallery: ['stationId'],
  stationBanner: ['stationId'],
  stationImages: ['stationId'],
  locationGpsList: ['system_id'],
  getSystem: ['system_id'],
  getSystemRates: ['system_id'],
  systemVexoStatus: ['system_gid'],
  systemTos: ['system_id'],
  stripeCards: ['customerId'],
  getPaymentMethods: ['paymentMethodId'],
  membership: ['query'],
  userMembership: ['query.limit'],
  checkVersion: ['partnerId', 'os', 'version'],
  partnerPrivacy: ['partner_old_id'],
  partnerTos: ['partner_old_id'],

  login: ['phone', 'countryCode', 'deviceId', 'deviceType', 'language', 'whiteLabelId'],
  smsVerify: ['phone', 'smsCode', 'language'],
  setUserInfo: ['phone', 'countryCode', 'firstName', 'lastName', 'email', 'deviceId'],
  updateUserInfo: ['body.firstName', 'body.lastName', 'body.email', 'body.sendEmails', 'language'],
  deleteUser: ['language'],
  startRental: ['body.hardware_id', 'body.user_id', 'body.unlock_hardware', 'language'],
  endRental: ['rental_id', 'body.type'],
  rentalRating: ['body.rental_id', 'body.rating'],
  applyCouponMidRental: ['rental_id', 'coupon_id'],
  getEndRentalImageUploadUrlV2: ['rental_id', 'language'],
  confirmEndRentalImageUpload: ['rental_id', 'language'],
  confirmDataImage: ['body.rental_id', 'body.category', 'body.image_id', 'language'],
  processQrCode: ['qrCodeId', 'whiteLabelId', 'language'],
  unlockBluetooth: ['body.vendor_id', 'hardware_type', 'language'],
  unlockHardware: ['body.hardware_id'],
  unlockOldHardware: ['body'],
  acceptTerms: ['body.system_gid'],
  ephemeralKeys: ['customerId'],
  applyUserCoupon: ['body.couponCode', 'body.system_gid'],
  addUserMembership: ['body.membership_id', 'body.user_id'],
  membershipActions: ['body.user_id', 'body.membership_id', 'body.membership_price_id'],
  userMembershipActions: ['membershipId', 'action'],
  verifyMembershipEmailCode: ['userMembershipId', 'body.auth_code', 'body.email'],
};

/** Only in these procedures, fields such as `hardware_id` hold legacy ids, which are numbers. */
const proceduresWithLegacyIds = ['systemTos', 'unlockHardware', 'unlockOldHardware'];
const gidFieldName =
  /^(hardware|rental|system|location|station|user|membership|perk|rate|coupon)_g?id$|^(station|membership|userMembership)Id$/;

/** Makes answers refuse calls without a required field, or with a legacy id in place of a gid. */
export function withCheckedInput<Answers extends object>(answers: Answers): Answers {
  const checked = Object.entries(answers).map(([name, answer]) => {
    const fields = requiredFields[name as keyof typeof requiredFields] ?? [];
    return [
      name,
      (input: unknown, context: unknown) => {
        const missing = fields.find(path => valueAt(path, input) == null);
        if (missing) throw new SandboxError(`"${missing}" is missing`);
        const wrongId = !proceduresWithLegacyIds.includes(name) && findLegacyIdField(input);
        if (wrongId) throw new SandboxError(`"${wrongId}" must be a gid, not a legacy id`);
        return answer(input, context);
      },
    ];
  });
  return Object.fromEntries(checked) as Answers;
}

/** Returns the name of a field that should contain a gid but contains a legacy id. */
function findLegacyIdField(value: unknown): string | undefined {
  if (typeof value !== 'object' || value === null) return undefined;
  for (const [name, inner] of Object.entries(value)) {
    // `String` also turns a list of one id into that id.
    if (gidFieldName.test(name) && /^\d+$/.test(String(inner))) return name;
    const found = findLegacyIdField(inner);
    if (found) return found;
  }
  return undefined;
}

function valueAt(path: string, input: unknown) {
  return path
    .split('.')
    .reduce<unknown>((value, name) => (value as Record<string, unknown> | null)?.[name], input);
}
