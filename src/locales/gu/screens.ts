/*
 * Holds the Gujarati text for the dashboard, welcome, profile and phone sign-up screens of the
 * rental app. The object is plain data shaped by the schema's 'screens' section, so code that
 * reads a key path gets the same kind of text here as from any other object of that type. Nothing
 * is computed or looked up while the module loads. Dynamic values enter only through the
 * double-brace slots, which whoever displays the text has to fill.
 */
import type { Translation } from '../schema';

/**
 * The slots are count in living and lived, and phone in verifySMS.description; the type check
 * covers keys, not the inside of a string, so a renamed slot would compile and then stay unfilled.
 * With count 2, living reads 'ચાલુ (2)'. The amount in minimumCharge is literal text, not a slot,
 * so a different minimum means editing this string. signUp.insertPhone and signIn.insertPhone hold
 * equal text but are separate entries, and a change to one does not reach the other.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaro માં સ્વાગત છે',
    pullToRefresh: 'રાઇડ તાજી કરવા નીચે ખેંચો',
    scanQR: 'શરૂ કરવા QR કોડ સ્કૅન કરો',
    loadingMore: 'વધુ લોડ થઈ રહ્યું છે...',
    living: 'ચાલુ ({{count}})',
    lived: 'પૂર્ણ ({{count}})',
    livingLoading: 'ચાલુ',
    livedLoading: 'પૂર્ણ',
    nothingHereYet: 'અહીં હજી કંઈ નથી — તમારી આગલી રાઇડ શરૂ કરો!',
    loadingRentals: 'રાઇડ લોડ થઈ રહી છે...',
  },
  welcome: {
    subtitle: 'અમારાં સાધનો સરળતાથી ભાડે લેતાં અને વાપરતાં શીખવા અમારી ટૂંકી માર્ગદર્શિકાથી શરૂઆત કરો.',
    kayak: {
      step1Title: 'QR કોડ સ્કૅન કરો',
      step1Description: 'ભાવ જોવા QR કોડ સ્કૅન કરો અને ભાડે લેવા એક પછી એક પગલાં અનુસરો.',
      step2Title: 'ચલાવો અને મજા કરો!',
      step2Description: 'દરેક રાઇડમાં લાઇફ જેકેટ, હલેસું અને કાયક મળે છે. પાણી પર મજાના દિવસ માટે જોઈતું બધું જ.',
      step3Title: 'પાછું આપો અને આગળ વધો',
      step3Description:
        'ઍપમાં રાઇડ પૂરી કરો અને કાયક પાછું આપવા ટૂંકી, સરળ સૂચનાઓ અનુસરો. પાણી પર જવું આટલું સરળ ક્યારેય નહોતું!',
    },
    bike: {
      step1Title: 'QR કોડ સ્કૅન કરો',
      step1Description: 'ભાવ અને ભાડે લેવાની રીત જોવા સાઇકલ પરનો QR કોડ સ્કૅન કરો.',
      step2Title: 'ચલાવો અને મજા કરો!',
      step2Description:
        '"બસ સાઇકલ પર બેસો અને રસ્તા પર ફરવા નીકળી પડો, તમે જે સફર કરી રહ્યા છો તેના સિવાય કશાનો વિચાર કર્યા વિના." — A.C.D.',
      step3Title: 'કોઈપણ સ્ટેશન પર પાછું આપો',
      step3Description:
        'સ્ટેશન પર ઍપમાં રાઇડ પૂરી કરો અને લૉક કરવાની સૂચનાઓ અનુસરો. હવે તમે સાઇકલ શેરિંગના નિષ્ણાત છો.',
    },
    door: {
      step1Title: 'QR કોડ સ્કૅન કરો',
      step1Description: 'ભાવ અને રમવાનું કેવી રીતે શરૂ કરવું તે જોવા QR કોડ સ્કૅન કરો.',
      step2Title: 'આનંદ માણો!',
      step2Description:
        'લૉન પરની રમતો આખા પરિવાર માટે મજા કરવાની સરસ રીત છે. મૈત્રીપૂર્ણ મેચથી લઈને સ્પર્ધા સુધી.',
      step3Title: 'બધી વસ્તુઓ લૉકરમાં પાછી મૂકો',
      step3Description:
        'ઍપમાં રાઇડ પૂરી કરો અને બધી વસ્તુઓ લૉકરમાં પાછી મૂકવા સૂચનાઓ અનુસરો. સરળ ભાડું, અનંત મજા!',
    },
  },
  profile: {
    paymentOptions: 'ચુકવણીના વિકલ્પો',
    memberships: 'સભ્યપદ',
    reportProblem: 'સમસ્યાની જાણ કરો',
    legal: 'કાનૂની',
    logOut: 'લૉગ આઉટ',
    logOutTitle: 'લૉગ આઉટ કરો',
    logOutMessage: 'શું તમે ખરેખર લૉગ આઉટ કરવા માંગો છો?',
    minimumCharge: 'દરેક ક્રેડિટ કાર્ડ ચુકવણી માટે ઓછામાં ઓછા $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'કૃપા કરીને માન્ય ફોન નંબર દાખલ કરો',
      insertPhone: 'ફોન નંબર દાખલ કરો',
      continueSMS: 'SMS થી આગળ વધો',
      continueApple: 'Apple થી આગળ વધો',
      continueGoogle: 'Google થી આગળ વધો',
      termsAndPrivacy: 'આગળ વધીને, તમે અમારી સેવાની શરતો અને ગોપનીયતા નીતિ સાથે સંમત થાઓ છો.',
    },
    signIn: {
      insertPhone: 'ફોન નંબર દાખલ કરો',
    },
    verifySMS: {
      title: 'તમારો ફોન નંબર ચકાસો',
      description: 'અમે {{phone}} પર ચકાસણી કોડ મોકલ્યો છે',
      resend: 'કોડ ફરી મોકલો',
      continue: 'આગળ વધો',
    },
    signUpInfo: {
      firstName: 'નામ',
      firstNamePlaceholder: 'તમારું નામ દાખલ કરો',
      lastName: 'અટક',
      lastNamePlaceholder: 'તમારી અટક દાખલ કરો',
      emailAddress: 'ઇમેઇલ સરનામું',
      emailPlaceholder: 'તમારું ઇમેઇલ સરનામું દાખલ કરો',
      continue: 'આગળ વધો',
    },
  },
};
