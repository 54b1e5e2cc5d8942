/*
 * Provides the Lao text for the rental list, introductory guides, profile and sign-in screens. It
 * is typed by the same schema member as the Luxembourgish screens object, so both answer to the
 * same key paths and a screen can switch language without changing its lookups. The object is
 * constant data with no logic, and filling the {{count}} and {{phone}} tokens is left to the
 * reader.
 */
import type { Translation } from '../schema';

/**
 * Translate values only, and keep the token names in Latin letters exactly as written, since a
 * translated name would no longer match the value supplied for it. The count stands in brackets
 * after the label, so the wording does not depend on the number: 3 gives "ກຳລັງເຊົ່າ (3)" and 0
 * gives "ກຳລັງເຊົ່າ (0)". In verifySMS.description the phone number ends the sentence, with the
 * space before the token separating it from the Lao text. The $10 minimum is written into the
 * string, so it has to be kept in step with the other languages by hand.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'ຍິນດີຕ້ອນຮັບສູ່ Velkaro',
    pullToRefresh: 'ດຶງລົງເພື່ອໂຫຼດລາຍການເຊົ່າໃໝ່',
    scanQR: 'ສະແກນ QR ເພື່ອເລີ່ມ',
    loadingMore: 'ກຳລັງໂຫຼດເພີ່ມ...',
    living: 'ກຳລັງເຊົ່າ ({{count}})',
    lived: 'ສຳເລັດແລ້ວ ({{count}})',
    livingLoading: 'ກຳລັງເຊົ່າ',
    livedLoading: 'ສຳເລັດແລ້ວ',
    nothingHereYet: 'ຍັງບໍ່ມີຫຍັງຢູ່ບ່ອນນີ້ — ເລີ່ມການເຊົ່າຄັ້ງຕໍ່ໄປຂອງທ່ານເລີຍ!',
    loadingRentals: 'ກຳລັງໂຫຼດລາຍການເຊົ່າ...',
  },
  welcome: {
    subtitle: 'ເລີ່ມຕົ້ນດ້ວຍຄູ່ມືສັ້ນໆ ເພື່ອຮຽນຮູ້ວິທີເຊົ່າ ແລະ ໃຊ້ອຸປະກອນຂອງພວກເຮົາຢ່າງງ່າຍດາຍ',
    kayak: {
      step1Title: 'ສະແກນລະຫັດ QR',
      step1Description: 'ສະແກນລະຫັດ QR ເພື່ອເບິ່ງລາຄາ ແລ້ວເຮັດຕາມຂັ້ນຕອນການເຊົ່າ',
      step2Title: 'ພາຍເຮືອ ແລະ ມ່ວນຊື່ນ!',
      step2Description: 'ການເຊົ່າແຕ່ລະຄັ້ງມີເສື້ອຊູຊີບ ໄມ້ພາຍ ແລະ ເຮືອຄາຍັກ ຄົບທຸກຢ່າງສຳລັບມື້ທີ່ມ່ວນຊື່ນເທິງນ້ຳ',
      step3Title: 'ສົ່ງຄືນ ແລ້ວໄປຕໍ່ໄດ້ເລີຍ',
      step3Description:
        'ຈົບການເຊົ່າໃນແອັບ ແລະ ເຮັດຕາມຄຳແນະນຳທີ່ສັ້ນ ແລະ ງ່າຍເພື່ອສົ່ງເຮືອຄາຍັກຄືນ ການອອກໄປຫຼິ້ນນ້ຳບໍ່ເຄີຍງ່າຍປານນີ້!',
    },
    bike: {
      step1Title: 'ສະແກນລະຫັດ QR',
      step1Description: 'ສະແກນລະຫັດ QR ເທິງລົດຖີບເພື່ອເບິ່ງລາຄາ ແລະ ວິທີເຊົ່າ',
      step2Title: 'ຂີ່ ແລະ ມ່ວນຊື່ນ!',
      step2Description:
        '"ພຽງແຕ່ຂຶ້ນລົດຖີບ ແລ້ວອອກໄປຂີ່ຫຼິ້ນຕາມທາງ ໂດຍບໍ່ຄິດເຖິງສິ່ງໃດນອກຈາກການເດີນທາງທີ່ທ່ານກຳລັງໄປ" — A.C.D.',
      step3Title: 'ສົ່ງຄືນໄດ້ທຸກສະຖານີ',
      step3Description:
        'ຈົບການເຊົ່າໃນແອັບທີ່ສະຖານີ ແລະ ເຮັດຕາມຄຳແນະນຳເພື່ອລັອກ ຕອນນີ້ທ່ານແມ່ນຜູ້ຊ່ຽວຊານລົດຖີບສາທາລະນະແລ້ວ',
    },
    door: {
      step1Title: 'ສະແກນລະຫັດ QR',
      step1Description: 'ສະແກນລະຫັດ QR ເພື່ອເບິ່ງລາຄາ ແລະ ວິທີເລີ່ມຫຼິ້ນ',
      step2Title: 'ມ່ວນຊື່ນ!',
      step2Description: 'ເກມສະໜາມຫຍ້າເປັນວິທີທີ່ດີໃຫ້ທັງຄອບຄົວໄດ້ມ່ວນຊື່ນ ຕັ້ງແຕ່ການຫຼິ້ນກັບໝູ່ຈົນເຖິງການແຂ່ງຂັນ',
      step3Title: 'ສົ່ງທຸກຢ່າງຄືນໃສ່ຕູ້ລັອກເກີ',
      step3Description: 'ຈົບການເຊົ່າໃນແອັບ ໂດຍເຮັດຕາມຄຳແນະນຳເພື່ອສົ່ງທຸກຢ່າງຄືນໃສ່ຕູ້ລັອກເກີ ເຊົ່າງ່າຍ ມ່ວນບໍ່ຈົບ!',
    },
  },
  profile: {
    paymentOptions: 'ຕົວເລືອກການຊຳລະເງິນ',
    memberships: 'ສະມາຊິກ',
    reportProblem: 'ແຈ້ງບັນຫາ',
    legal: 'ກົດໝາຍ',
    logOut: 'ອອກຈາກລະບົບ',
    logOutTitle: 'ອອກຈາກລະບົບ',
    logOutMessage: 'ທ່ານແນ່ໃຈບໍວ່າຕ້ອງການອອກຈາກລະບົບ?',
    minimumCharge: 'ຂັ້ນຕ່ຳ $10 ຕໍ່ການເກັບເງິນຜ່ານບັດເຄຣດິດ',
  },
  auth: {
    signUp: {
      phoneValidationError: 'ກະລຸນາປ້ອນເບີໂທທີ່ຖືກຕ້ອງ',
      insertPhone: 'ປ້ອນເບີໂທ',
      continueSMS: 'ສືບຕໍ່ດ້ວຍ SMS',
      continueApple: 'ສືບຕໍ່ດ້ວຍ Apple',
      continueGoogle: 'ສືບຕໍ່ດ້ວຍ Google',
      termsAndPrivacy: 'ເມື່ອສືບຕໍ່ ທ່ານຍອມຮັບເງື່ອນໄຂການບໍລິການ ແລະ ນະໂຍບາຍຄວາມເປັນສ່ວນຕົວຂອງພວກເຮົາ',
    },
    signIn: {
      insertPhone: 'ປ້ອນເບີໂທ',
    },
    verifySMS: {
      title: 'ຢືນຢັນເບີໂທຂອງທ່ານ',
      description: 'ພວກເຮົາໄດ້ສົ່ງລະຫັດຢືນຢັນໄປທີ່ {{phone}}',
      resend: 'ສົ່ງລະຫັດອີກຄັ້ງ',
      continue: 'ສືບຕໍ່',
    },
    signUpInfo: {
      firstName: 'ຊື່',
      firstNamePlaceholder: 'ປ້ອນຊື່ຂອງທ່ານ',
      lastName: 'ນາມສະກຸນ',
      lastNamePlaceholder: 'ປ້ອນນາມສະກຸນຂອງທ່ານ',
      emailAddress: 'ອີເມວ',
      emailPlaceholder: 'ປ້ອນອີເມວຂອງທ່ານ',
      continue: 'ສືບຕໍ່',
    },
  },
};
