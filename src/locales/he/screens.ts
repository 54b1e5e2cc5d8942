/*
 * Defines the Hebrew wording for the rental app's screens as one typed constant: rental list
 * labels, three-step tutorials, profile entries and the phone sign-up flow. The schema type ties
 * its keys to the shared structure, and the strings are what the user reads. Hebrew runs right to
 * left, but the strings hold their characters in reading order and contain no layout instructions,
 * so direction is left to whatever displays them.
 */
import type { Translation } from '../schema';

/**
 * Lines mixing Hebrew with QR, SMS, digits or slots may look shuffled in an editor because of
 * bidirectional display; the stored order is what counts, so characters should not be moved to
 * make the source look right. In verifySMS.description the prefix and hyphen sit directly against
 * the phone slot, and a space there would split the prefix from the number. The user is addressed
 * in the masculine singular, as in 'סרוק' and 'אתה', so new text should match. With count 3,
 * living reads 'פעילות (3)'.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'ברוך הבא ל-Velkaro',
    pullToRefresh: 'משוך למטה כדי לרענן את ההשכרות',
    scanQR: 'סרוק קוד QR כדי להתחיל',
    loadingMore: 'טוען עוד...',
    living: 'פעילות ({{count}})',
    lived: 'הושלמו ({{count}})',
    livingLoading: 'פעילות',
    livedLoading: 'הושלמו',
    nothingHereYet: 'אין כאן עדיין כלום — התחל את ההשכרה הבאה שלך!',
    loadingRentals: 'טוען השכרות...',
  },
  welcome: {
    subtitle: 'התחל עם המדריכים הקצרים שלנו ולמד לשכור ולהשתמש בציוד שלנו בקלות.',
    kayak: {
      step1Title: 'סרוק קוד QR',
      step1Description: 'סרוק קוד QR כדי לראות מחירים ופעל לפי ההוראות שלב אחר שלב כדי לשכור.',
      step2Title: 'חתור ותיהנה!',
      step2Description: 'כל השכרה כוללת חגורות הצלה, משוט וקיאק. כל מה שצריך ליום מהנה על המים.',
      step3Title: 'החזר והמשך לדרכך',
      step3Description:
        'סיים את ההשכרה באפליקציה ופעל לפי ההוראות הקצרות והפשוטות כדי להחזיר את הקיאק. אף פעם לא היה קל יותר לצאת אל המים!',
    },
    bike: {
      step1Title: 'סרוק קוד QR',
      step1Description: 'סרוק את קוד ה-QR שעל האופניים כדי לראות מחירים ואיך שוכרים.',
      step2Title: 'צא לרכיבה ותיהנה!',
      step2Description:
        '"פשוט עלה על אופניים וצא לסיבוב במורד הדרך, בלי לחשוב על דבר מלבד הרכיבה שלך." - A.C.D.',
      step3Title: 'החזר בכל תחנה',
      step3Description:
        'סיים את ההשכרה באפליקציה בתחנה ופעל לפי הוראות הנעילה. עכשיו אתה מומחה לאופניים שיתופיים.',
    },
    door: {
      step1Title: 'סרוק קוד QR',
      step1Description: 'סרוק קוד QR כדי לראות מחירים ואיך מתחילים לשחק.',
      step2Title: 'תיהנה!',
      step2Description: 'משחקי דשא הם דרך נהדרת לכל המשפחה ליהנות. ממשחק ידידותי ועד תחרות של ממש.',
      step3Title: 'החזר את כל התכולה לתא',
      step3Description:
        'סיים את ההשכרה באפליקציה ופעל לפי ההוראות כדי להחזיר את כל התכולה לתא. השכרה קלה, כיף אינסופי!',
    },
  },
  profile: {
    paymentOptions: 'אפשרויות תשלום',
    memberships: 'מנויים',
    reportProblem: 'דווח על בעיה',
    legal: 'מידע משפטי',
    logOut: 'התנתק',
    logOutTitle: 'התנתקות',
    logOutMessage: 'להתנתק מהחשבון?',
    minimumCharge: 'מינימום $10 לכל חיוב בכרטיס אשראי',
  },
  auth: {
    signUp: {
      phoneValidationError: 'הזן מספר טלפון תקין',
      insertPhone: 'הזן מספר טלפון',
      continueSMS: 'המשך עם SMS',
      continueApple: 'המשך עם Apple',
      continueGoogle: 'המשך עם Google',
      termsAndPrivacy: 'בהמשך השימוש אתה מסכים לתנאי השירות ולמדיניות הפרטיות שלנו.',
    },
    signIn: {
      insertPhone: 'הזן מספר טלפון',
    },
    verifySMS: {
      title: 'אמת את מספר הטלפון שלך',
      description: 'שלחנו קוד אימות ל-{{phone}}',
      resend: 'שלח קוד שוב',
      continue: 'המשך',
    },
    signUpInfo: {
      firstName: 'שם פרטי',
      firstNamePlaceholder: 'הזן את שמך הפרטי',
      lastName: 'שם משפחה',
      lastNamePlaceholder: 'הזן את שם המשפחה שלך',
      emailAddress: 'כתובת אימייל',
      emailPlaceholder: 'הזן את כתובת האימייל שלך',
      continue: 'המשך',
    },
  },
};
