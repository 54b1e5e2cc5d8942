import type {
  TRPCBuiltRouter,
  TRPCDefaultErrorData,
  TRPCDefaultErrorShape,
  TRPCMutationProcedure,
  TRPCQueryProcedure,
} from '@trpc/server';

import type {
  AttachedDocument,
  BluetoothKeys,
  FreeRoamHardware,
  Hardware,
  HardwareUnit,
  LegacyId,
  LocationGpsList,
  Membership,
  NewUserDeviceRecord,
  PaymentCard,
  QrCodeResult,
  Rate,
  Rental,
  RentalRoute,
  RentalStats,
  RentalSystem,
  FromServer,
  SignInDeviceRecord,
  StationImage,
  TutorialSlide,
  UserCoupon,
  UserInfo,
  UserMembership,
  VersionCheck,
  WalletBalance,
} from '@/services/records';

export type Procedure<Input, Output> = { input: Input; output: Output };

/** What identifies the signed-in rider to the server. */
export type Credentials = { phone: string; token: string };

/** The client adds the rider's phone and token to the input of all procedures but these. */
export const proceduresWithoutCredentials = [
  'login',
  'smsVerify',
  'setUserInfo',
  'stripeCards',
  'ephemeralKeys',
  'getPaymentMethods',
  'partnerPrivacy',
  'partnerTos',
] as const satisfies readonly (keyof Queries | keyof Mutations)[];

type WithLanguage = { language: string };
type DataList<Item> = FromServer<{ data: Item[] }>;
/** Null, or empty, when there is nothing to list. */
type ListOrNull<Item> = Item[] | null;
type Html = string;

/** Procedures that only read. Their answers are cached. */
export type Queries = {
  rental: Procedure<
    { query: RentalFilter; cursor?: string | null },
    /** `nextCursor` is empty on the last page. */
    RentalPage
  >;
  getRentalStats: Procedure<WithLanguage & { partner_id?: string }, RentalStats>;
  /** A single route may come by itself instead of in a list. */
  rentalRoute: Procedure<{ rental_id: string }, RentalRoute[] | RentalRoute | null>;

  /** `hardware_id` holds the gid of one unit. */
  hardware: Procedure<{ params: { hardware_id: string[] } }, DataList<Hardware>>;
  allHardware: Procedure<
    {
      params: {
        state: 'active';
        /** The station's gid. */
        location_id: string;
        availability: true;
        order_by: 'number';
        order: 'asc';
      };
    },
    DataList<HardwareUnit>
  >;
  freeRoamHardware: Procedure<
    {
      /** The part of the map in view. */
      region: {
        latitude: number;
        longitude: number;
        latitudeDelta: number;
        longitudeDelta: number;
      };
    },
    ListOrNull<FreeRoamHardware>
  >;
  tutorialByHardware: Procedure<{ hardware_id: string }, ListOrNull<TutorialSlide>>;

  stationIcon: Procedure<{ stationId: string }, StationImage>;
  stationGallery: Procedure<{ stationId: string }, ListOrNull<StationImage>>;
  stationBanner: Procedure<{ stationId: string }, unknown>;
  stationImages: Procedure<{ stationId: string }, unknown>;
  locationGpsList: Procedure<{ system_id: string }, LocationGpsList>;

  getSystem: Procedure<{ system_id: string }, RentalSystem>;
  getSystemRates: Procedure<{ system_id: string }, ListOrNull<Rate>>;
  systemVexoStatus: Procedure<{ system_gid: string }, boolean>;
  systemTos: Procedure<{ system_id: LegacyId }, Html>;

  userInfo: Procedure<void, UserInfo>;
  userWalletRoute: Procedure<void, ListOrNull<WalletBalance>>;

  stripeCards: Procedure<{ customerId: string }, DataList<PaymentCard>>;
  getPaymentMethods: Procedure<{ paymentMethodId: string }, PaymentCard>;
  userCards: Procedure<void, FromServer<{ stripe: PaymentCard[] }>>;
  userCoupons: Procedure<void, ListOrNull<UserCoupon>>;

  membership: Procedure<{ query: MembershipFilter }, DataList<Membership>>;
  userMembership: Procedure<{ query: UserMembershipFilter }, DataList<UserMembership>>;

  checkVersion: Procedure<{ partnerId: number; os: 'android'; version: string }, VersionCheck>;
  getLegal: Procedure<void, Html>;
  partnerPrivacy: Procedure<{ partner_old_id: number }, Html>;
  partnerTos: Procedure<{ partner_old_id: number }, Html>;
};

/** Procedures that change something. They are never cached, and `unknown` answers are never read. */
export type Mutations = {
  startRental: Procedure<WithLanguage & { body: StartRentalBody }, Rental>;
  endRental: Procedure<{ rental_id: string; body: EndRentalBody }, unknown>;
  rentalRating: Procedure<
    {
      body: {
        rental_id: string;
        /** 1 to 5. */
        rating: number;
      };
    },
    unknown
  >;
  /** `coupon_id` is the voucher's gid. */
  applyCouponMidRental: Procedure<{ coupon_id: string; rental_id: string }, unknown>;

  /** Without `url` and `category`, the address is for the photo of the returned unit. */
  getEndRentalImageUploadUrlV2: Procedure<
    WithLanguage & {
      rental_id: string;
      note?: string;
      url?: '/image/data/upload-url';
      category?: string;
    },
    FromServer<{ data: FromServer<{ upload_url: string; image_id: string }> }>
  >;
  confirmEndRentalImageUpload: Procedure<
    WithLanguage & { rental_id: string; erp_tag?: string; erp_note?: string },
    FromServer<{ data: FromServer<{ image_url: string }> }>
  >;
  /** `link` in the first item is the URL of the stored photo. */
  confirmDataImage: Procedure<
    WithLanguage & {
      body: { rental_id: string; category: string; image_id: string; note?: string };
    },
    DataList<FromServer<{ link: string }>>
  >;

  processQrCode: Procedure<
    WithLanguage & { qrCodeId: string; whiteLabelId: number },
    QrCodeResult | null
  >;
  unlockBluetooth: Procedure<
    WithLanguage & {
      /** `hardware_id`: the unit's gid. `vendor_id`: its lock's id at the manufacturer. */
      body: { hardware_id?: string; vendor_id: string };
      hardware_type: string;
    },
    BluetoothKeys | null
  >;
  unlockHardware: Procedure<{ body: { hardware_id: LegacyId } }, unknown>;
  unlockOldHardware: Procedure<
    | { rental_id: LegacyId; body: { latitude?: number; longitude?: number } }
    | { rental_id?: undefined; body: { hardware_id: LegacyId } },
    unknown
  >;
  acceptTerms: Procedure<{ body: { system_gid: string } }, unknown>;

  login: Procedure<
    SignInDeviceRecord,
    FromServer<{
      message: FromServer<{
        /** The number belongs to no account yet. */
        signUp: boolean;
        phone: string;
        phoneWithCode: string;
      }>;
    }>
  >;
  smsVerify: Procedure<
    WithLanguage & { phone: string; smsCode: string },
    FromServer<{ message: FromServer<{ token: string }> }>
  >;
  setUserInfo: Procedure<NewUserDeviceRecord, unknown>;
  updateUserInfo: Procedure<
    WithLanguage & {
      body: { firstName: string; lastName: string; email: string; sendEmails: boolean };
    },
    unknown
  >;
  deleteUser: Procedure<WithLanguage, unknown>;

  ephemeralKeys: Procedure<{ customerId: string }, FromServer<{ ephemeralKey: string }>>;
  applyUserCoupon: Procedure<{ body: { couponCode: string; system_gid: string } }, unknown>;

  /** The new user membership's id comes as `data.id` or as `id`. */
  addUserMembership: Procedure<
    { body: AddUserMembershipBody; documents?: AttachedDocument[] },
    FromServer<{ id: string; data: FromServer<{ id: string }> }>
  >;
  /**
   * Buys a membership. The `error_type` "duplicate" means that the rider holds it already. Any other answer
   * without an `id` is a refusal.
   */
  membershipActions: Procedure<
    {
      body: { user_id: string; membership_id: string; membership_price_id: string };
    },
    FromServer<{ id: string; error_type: string }>
  >;
  userMembershipActions: Procedure<{ membershipId: string; action: 'cancel' | 'renew' }, unknown>;
  verifyMembershipEmailCode: Procedure<
    {
      userMembershipId: string;
      body: {
        /** The four digits. */
        auth_code: string;
        email: string;
      };
    },
    unknown
  >;
};

export type RentalPage = FromServer<{ data: Rental[]; nextCursor: string }>;

export type RentalFilter = {
  limit: number;
  status?: 'active' | 'completed';
  order?: 'desc';
  rental_id?: string;
  partner_id?: string;
};

export type StartRentalBody = {
  /** The unit's gid. */
  hardware_id: string;
  user_id: string;
  latitude?: number;
  longitude?: number;
  unlock_hardware: false;
  /** The voucher's gid. */
  coupon_id?: string;
  retry_pending_charges: true;
  payment_method_id?: string;
  /** The instant the rider promises to return by. */
  end_by?: string;
  /** `Perk.uuid`. */
  perk_id?: string;
  /** `Rate.gid`. */
  rate_id?: string;
};

export type EndRentalBody = {
  type: 'user';
  latitude?: number;
  longitude?: number;
  /** The gid of the station where the rental started. */
  station_id?: string;
  early_end_report?: {
    tags: string[];
    photo_urls: string[];
    description?: string;
    /** Seconds. */
    duration_at_report?: number;
  };
};

export type MembershipFilter = {
  limit?: number;
  membership_id?: string;
  /** The system's gid. */
  system_id?: string;
  /** Part of a name. */
  pattern?: string;
  status?: 'active';
};

export type UserMembershipFilter = {
  limit: number;
  user_id?: string;
  membership_id?: string;
  /** The system's gid. */
  system_id?: string;
  partner_id?: string;
  status?: 'active';
};

export type AddUserMembershipBody = {
  membership_id: string;
  membership_name?: string;
  user_id?: string;
  membership_price_id?: string;
  password?: string;
  email?: string;
  full_name?: string;
  /** Sends the e-mail code again. */
  resend?: true;
};

/** The error of a refused call. `data` is missing when the server was never reached. */
export type ErrorShape = TRPCDefaultErrorShape & {
  data: TRPCDefaultErrorData & { cause?: { statusCode?: number } };
};

type Root = { ctx: object; meta: object; errorShape: ErrorShape; transformer: false };
type Definition<Called extends Procedure<unknown, unknown>> = {
  input: Called['input'];
  output: Called['output'];
  meta: object;
};

/** All procedures as a tRPC router, from which the client infers its types. */
export type AppRouter = TRPCBuiltRouter<
  Root,
  { [Name in keyof Queries]: TRPCQueryProcedure<Definition<Queries[Name]>> } & {
    [Name in keyof Mutations]: TRPCMutationProcedure<Definition<Mutations[Name]>>;
  }
>;
