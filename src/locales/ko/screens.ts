/*
 * Provides the Korean strings for the main screens as a nested, immutable-by-convention lookup
 * table with no logic of its own. A screen selects text by key, and tokens in double braces are
 * filled in afterwards by the consumer. The schema import exists purely for type checking, so the
 * object's keys must stay aligned with that type even when the wording changes.
 */
import type { Translation } from '../schema';

/**
 * The verification message writes the particle as "(으)로" because the correct Korean form depends
 * on the final sound of the inserted {{phone}} value, which is unknown here. Instructions use the
 * formal "-십시오" ending, so new ones should match. A count of 2 makes living read "이용 중 (2)", while
 * the loading variants omit the number altogether. The $10 minimum is fixed text.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro에 오신 것을 환영합니다',
    pullToRefresh: '아래로 당겨 대여 새로고침',
    scanQR: 'QR 스캔하여 시작',
    loadingMore: '더 불러오는 중...',
    living: '이용 중 ({{count}})',
    lived: '완료 ({{count}})',
    livingLoading: '이용 중',
    livedLoading: '완료',
    nothingHereYet: '아직 아무것도 없습니다 — 다음 대여를 시작하십시오!',
    loadingRentals: '대여를 불러오는 중...',
  },
  welcome: {
    subtitle: '간단한 안내를 통해 장비를 손쉽게 대여하고 즐기는 방법을 알아보십시오.',
    kayak: {
      step1Title: 'QR 코드 스캔',
      step1Description: 'QR 코드를 스캔하여 요금을 확인하고 단계별 안내에 따라 대여하십시오.',
      step2Title: '패들을 저으며 즐기기!',
      step2Description:
        '대여에는 구명조끼, 패들, 카약이 포함됩니다. 물 위에서 즐거운 하루 보내시기 바랍니다.',
      step3Title: '반납하고 떠나기',
      step3Description:
        '앱에서 대여를 종료하고 간단한 안내에 따라 카약을 반납하십시오. 물놀이가 이보다 쉬웠던 적은 없습니다!',
    },
    bike: {
      step1Title: 'QR 코드 스캔',
      step1Description: '자전거의 QR 코드를 스캔하여 요금과 대여 방법을 확인하십시오.',
      step2Title: '신나게 달리기!',
      step2Description:
        '"그저 자전거에 올라 길을 따라 한 바퀴 달려 보십시오. 지금 달리는 것 외에는 아무 생각도 하지 말고." — A.C.D.',
      step3Title: '어느 스테이션에나 반납',
      step3Description:
        '스테이션에서 앱으로 대여를 종료하고 안내에 따라 잠그십시오. 이제 공유 자전거 전문가입니다.',
    },
    door: {
      step1Title: 'QR 코드 스캔',
      step1Description: 'QR 코드를 스캔하여 요금과 이용 방법을 확인하십시오.',
      step2Title: '즐기기!',
      step2Description:
        '잔디밭 게임은 온 가족이 함께 즐기기에 좋습니다. 가벼운 시합부터 치열한 승부까지 즐길 수 있습니다.',
      step3Title: '모든 물품을 보관함에 반납',
      step3Description:
        '앱에서 대여를 종료하고 안내에 따라 모든 물품을 보관함에 넣으십시오. 쉬운 대여, 끝없는 즐거움!',
    },
  },
  profile: {
    paymentOptions: '결제 수단',
    memberships: '멤버십',
    reportProblem: '문제 신고',
    legal: '법적 고지',
    logOut: '로그아웃',
    logOutTitle: '로그아웃',
    logOutMessage: '로그아웃하시겠습니까?',
    minimumCharge: '신용카드 1회 최소 청구 금액 $10',
  },
  auth: {
    signUp: {
      phoneValidationError: '유효한 전화번호를 입력하십시오',
      insertPhone: '전화번호 입력',
      continueSMS: 'SMS로 계속하기',
      continueApple: 'Apple로 계속하기',
      continueGoogle: 'Google로 계속하기',
      termsAndPrivacy: '계속하면 서비스 약관 및 개인정보 처리방침에 동의하는 것입니다.',
    },
    signIn: {
      insertPhone: '전화번호 입력',
    },
    verifySMS: {
      title: '전화번호 인증',
      description: '{{phone}}(으)로 인증 코드를 보냈습니다',
      resend: '코드 재전송',
      continue: '계속',
    },
    signUpInfo: {
      firstName: '이름',
      firstNamePlaceholder: '이름을 입력하십시오',
      lastName: '성',
      lastNamePlaceholder: '성을 입력하십시오',
      emailAddress: '이메일 주소',
      emailPlaceholder: '이메일 주소를 입력하십시오',
      continue: '계속',
    },
  },
};
