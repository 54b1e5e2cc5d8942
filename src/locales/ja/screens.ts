/*
 * Supplies the Japanese wording for the dashboard, welcome tutorials, profile and sign-up screens,
 * as one constant object with the same key tree as the Italian screens file. Screens reach a
 * string by its key path, so the language can change without touching the code that reads it. The
 * schema type ties the object to the agreed shape at compile time, where a required key left out
 * is reported as an error.
 */
import type { Translation } from '../schema';

/**
 * Placeholders may move to suit Japanese word order, but their names must stay the same: in
 * verifySMS.description the phone value opens the sentence, whereas in Italian it closes it. A
 * count of 3 turns living into "利用中 (3)". The currency sign also follows local habit, "$10" here
 * against "10$" in Italian, and the amount is fixed text in both. In signUpInfo, firstName is the
 * given name (名) and lastName the family name (姓); swapping them to follow Japanese name order
 * would put the wrong label on each field.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Velkaroへようこそ',
    pullToRefresh: '下に引いてレンタルを更新',
    scanQR: 'QRをスキャンして開始',
    loadingMore: '読み込み中...',
    living: '利用中 ({{count}})',
    lived: '完了 ({{count}})',
    livingLoading: '利用中',
    livedLoading: '完了',
    nothingHereYet: 'まだ何もありません — 次のレンタルを始めましょう!',
    loadingRentals: 'レンタルを読み込み中...',
  },
  welcome: {
    subtitle: '簡単なチュートリアルで、用具を手軽にレンタルして楽しむ方法をご覧ください。',
    kayak: {
      step1Title: 'QRコードをスキャン',
      step1Description: 'QRコードをスキャンして料金を確認し、手順に沿ってレンタルしてください。',
      step2Title: '漕いで楽しもう！',
      step2Description:
        'レンタルにはライフジャケット、パドル、カヤックが含まれます。水上で楽しい一日を過ごすために必要なものがすべて揃っています。',
      step3Title: '返却して完了',
      step3Description:
        'アプリでレンタルを終了し、簡単な手順に沿ってカヤックを返却してください。水上へ出かけるのがこれまでになく手軽になりました！',
    },
    bike: {
      step1Title: 'QRコードをスキャン',
      step1Description: '自転車のQRコードをスキャンして、料金とレンタル方法を確認してください。',
      step2Title: '走って楽しもう！',
      step2Description:
        '「ただ自転車にまたがり、道をひと走りしておいでなさい。今走っていること以外は何も考えずに。」— A.C.D.',
      step3Title: 'どのステーションでも返却可能',
      step3Description:
        'ステーションに着いたらアプリでレンタルを終了し、手順に沿って施錠してください。これであなたもシェアサイクルの達人です。',
    },
    door: {
      step1Title: 'QRコードをスキャン',
      step1Description: 'QRコードをスキャンして、料金と遊び方を確認してください。',
      step2Title: '楽しもう！',
      step2Description:
        '芝生で遊ぶゲームは、家族みんなで楽しむのにぴったりです。気軽な対戦から真剣勝負まで楽しめます。',
      step3Title: '中身をすべてロッカーに返却',
      step3Description:
        'アプリでレンタルを終了し、手順に沿って中身をすべてロッカーに戻してください。手軽なレンタルで、楽しさは無限大！',
    },
  },
  profile: {
    paymentOptions: '支払い方法',
    memberships: 'メンバーシップ',
    reportProblem: '問題を報告',
    legal: '法的情報',
    logOut: 'ログアウト',
    logOutTitle: 'ログアウト',
    logOutMessage: 'ログアウトしてもよろしいですか？',
    minimumCharge: 'クレジットカードの請求は1回$10からです',
  },
  auth: {
    signUp: {
      phoneValidationError: '有効な電話番号を入力してください',
      insertPhone: '電話番号を入力',
      continueSMS: 'SMSで続ける',
      continueApple: 'Appleで続ける',
      continueGoogle: 'Googleで続ける',
      termsAndPrivacy: '続行すると、利用規約とプライバシーポリシーに同意したことになります。',
    },
    signIn: {
      insertPhone: '電話番号を入力',
    },
    verifySMS: {
      title: '電話番号を確認',
      description: '{{phone}}に確認コードを送信しました',
      resend: 'コードを再送信',
      continue: '続ける',
    },
    signUpInfo: {
      firstName: '名',
      firstNamePlaceholder: '名を入力',
      lastName: '姓',
      lastNamePlaceholder: '姓を入力',
      emailAddress: 'メールアドレス',
      emailPlaceholder: 'メールアドレスを入力',
      continue: '続ける',
    },
  },
};
