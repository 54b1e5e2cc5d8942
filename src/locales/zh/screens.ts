import type { Translation } from '../schema';

export const screens: Translation['screens'] = {
  dashboard: {
    welcome: '欢迎使用 Velkaro',
    pullToRefresh: '下拉刷新租赁记录',
    scanQR: '扫描二维码即可开始',
    loadingMore: '正在加载更多...',
    living: '进行中 ({{count}})',
    lived: '已完成 ({{count}})',
    livingLoading: '进行中',
    livedLoading: '已完成',
    nothingHereYet: '这里还没有内容——开始您的下一次租赁吧！',
    loadingRentals: '正在加载租赁记录...',
  },
  welcome: {
    subtitle: '通过简短的教程，了解如何轻松租用并畅享我们的设备。',
    kayak: {
      step1Title: '扫描二维码',
      step1Description: '扫描二维码查看价格，并按照分步说明租用。',
      step2Title: '尽情划行！',
      step2Description: '每次租赁均包含救生衣、船桨和皮划艇，水上欢乐一日所需，一应俱全。',
      step3Title: '归还后即可离开',
      step3Description: '在应用中结束租赁，并按照简单快捷的说明归还皮划艇。水上出行从未如此轻松！',
    },
    bike: {
      step1Title: '扫描二维码',
      step1Description: '扫描自行车上的二维码，查看价格和租用方法。',
      step2Title: '尽情骑行！',
      step2Description:
        '"只管跨上自行车，沿路骑上一程，除了眼前的骑行，什么都不必想。" —— 阿瑟·C·道尔',
      step3Title: '在任意站点归还',
      step3Description: '到达站点后，在应用中结束租赁，并按照说明锁车。您现在已是共享单车达人了。',
    },
    door: {
      step1Title: '扫描二维码',
      step1Description: '扫描二维码，查看价格和游玩方法。',
      step2Title: '尽情享受！',
      step2Description: '草坪游戏能让全家人乐在其中，无论是友谊赛还是竞技对决。',
      step3Title: '将所有物品放回储物柜',
      step3Description:
        '在应用中结束租赁，并按照应用内的说明将所有物品放回储物柜。轻松租赁，乐趣无穷！',
    },
  },
  profile: {
    paymentOptions: '支付方式',
    memberships: '会员',
    reportProblem: '报告问题',
    legal: '法律信息',
    logOut: '退出登录',
    logOutTitle: '退出登录',
    logOutMessage: '您确定要退出登录吗？',
    minimumCharge: '信用卡每次扣款最低 $10',
  },
  auth: {
    signUp: {
      phoneValidationError: '请输入有效的电话号码',
      insertPhone: '输入电话号码',
      continueSMS: '使用短信继续',
      continueApple: '使用 Apple 继续',
      continueGoogle: '使用 Google 继续',
      termsAndPrivacy: '继续即表示您同意我们的服务条款和隐私政策。',
    },
    signIn: {
      insertPhone: '输入电话号码',
    },
    verifySMS: {
      title: '验证您的电话号码',
      description: '我们已将验证码发送至 {{phone}}',
      resend: '重新发送验证码',
      continue: '继续',
    },
    signUpInfo: {
      firstName: '名字',
      firstNamePlaceholder: '输入您的名字',
      lastName: '姓氏',
      lastNamePlaceholder: '输入您的姓氏',
      emailAddress: '电子邮箱地址',
      emailPlaceholder: '输入您的电子邮箱地址',
      continue: '继续',
    },
  },
};
