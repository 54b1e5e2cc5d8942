/*
 * Supplies the Vietnamese text for the dashboard, the introductory guides, the profile page and
 * the sign-in flow. It is typed by the same screens section of the schema as the Uzbek and Xhosa
 * objects, so the three share their key structure and differ only in wording. A key added to or
 * renamed in that section therefore has to be carried through each language. The object has no
 * behaviour: readers pick a string by its path and fill in any token it contains.
 */
import type { Translation } from '../schema';

/**
 * Count tokens stand in parentheses after the label, so two active rentals read "Đang thuê (2)"
 * and the words stay the same for any number. The Loading variants repeat those labels without the
 * count, and must be changed together with them. firstName is labelled Tên, the given name, and
 * lastName is labelled Họ, the family name; Vietnamese puts the family name first, but swapping
 * these labels would make people enter each name in the wrong field. The bike quotation uses
 * double quotes inside a single-quoted string, so it needs no escapes. minimumCharge states $10 as
 * literal text, so a different minimum means editing the sentence.
 */
export const screens: Translation['screens'] = {
  dashboard: {
    welcome: 'Chào mừng đến với Velkaro',
    pullToRefresh: 'Kéo xuống để làm mới danh sách thuê',
    scanQR: 'Quét mã QR để bắt đầu',
    loadingMore: 'Đang tải thêm...',
    living: 'Đang thuê ({{count}})',
    lived: 'Đã hoàn tất ({{count}})',
    livingLoading: 'Đang thuê',
    livedLoading: 'Đã hoàn tất',
    nothingHereYet: 'Chưa có gì ở đây — hãy bắt đầu lượt thuê tiếp theo của bạn!',
    loadingRentals: 'Đang tải các lượt thuê...',
  },
  welcome: {
    subtitle:
      'Hãy bắt đầu với các hướng dẫn ngắn của chúng tôi để biết cách thuê và sử dụng thiết bị thật dễ dàng.',
    kayak: {
      step1Title: 'Quét mã QR',
      step1Description: 'Quét mã QR để xem giá, rồi làm theo hướng dẫn từng bước để thuê.',
      step2Title: 'Chèo thuyền thật vui!',
      step2Description:
        'Mỗi lượt thuê gồm áo phao, mái chèo và thuyền kayak. Đủ mọi thứ cho một ngày vui trên mặt nước.',
      step3Title: 'Trả đồ rồi đi tiếp',
      step3Description:
        'Kết thúc lượt thuê trong ứng dụng và làm theo hướng dẫn nhanh gọn để trả thuyền kayak. Ra mặt nước chưa bao giờ dễ đến thế!',
    },
    bike: {
      step1Title: 'Quét mã QR',
      step1Description: 'Quét mã QR trên xe đạp để xem giá và cách thuê.',
      step2Title: 'Đạp xe thật vui!',
      step2Description:
        '"Cứ leo lên xe đạp và làm một vòng dọc con đường, đừng nghĩ gì ngoài chuyến đi trước mắt." - A.C.D.',
      step3Title: 'Trả tại bất kỳ trạm nào',
      step3Description:
        'Kết thúc lượt thuê trong ứng dụng tại trạm và làm theo hướng dẫn để khóa xe. Giờ bạn đã là chuyên gia thuê xe đạp rồi.',
    },
    door: {
      step1Title: 'Quét mã QR',
      step1Description: 'Quét mã QR để xem giá và cách bắt đầu chơi.',
      step2Title: 'Chúc bạn vui vẻ!',
      step2Description:
        'Trò chơi ngoài trời là cách tuyệt vời để cả nhà cùng vui, từ trận giao hữu đến cuộc đua tài thật sự.',
      step3Title: 'Trả mọi thứ vào tủ đồ',
      step3Description:
        'Kết thúc lượt thuê trong ứng dụng và làm theo hướng dẫn để trả mọi thứ vào tủ đồ. Thuê dễ dàng, vui bất tận!',
    },
  },
  profile: {
    paymentOptions: 'Tùy chọn thanh toán',
    memberships: 'Gói thành viên',
    reportProblem: 'Báo sự cố',
    legal: 'Thông tin pháp lý',
    logOut: 'Đăng xuất',
    logOutTitle: 'Đăng xuất',
    logOutMessage: 'Bạn có chắc muốn đăng xuất không?',
    minimumCharge: 'Mỗi lần trừ thẻ tín dụng tối thiểu $10',
  },
  auth: {
    signUp: {
      phoneValidationError: 'Vui lòng nhập số điện thoại hợp lệ',
      insertPhone: 'Nhập số điện thoại',
      continueSMS: 'Tiếp tục bằng SMS',
      continueApple: 'Tiếp tục với Apple',
      continueGoogle: 'Tiếp tục với Google',
      termsAndPrivacy:
        'Khi tiếp tục, bạn đồng ý với Điều khoản dịch vụ và Chính sách quyền riêng tư của chúng tôi.',
    },
    signIn: {
      insertPhone: 'Nhập số điện thoại',
    },
    verifySMS: {
      title: 'Xác minh số điện thoại của bạn',
      description: 'Chúng tôi đã gửi mã xác minh đến {{phone}}',
      resend: 'Gửi lại mã',
      continue: 'Tiếp tục',
    },
    signUpInfo: {
      firstName: 'Tên',
      firstNamePlaceholder: 'Nhập tên của bạn',
      lastName: 'Họ',
      lastNamePlaceholder: 'Nhập họ của bạn',
      emailAddress: 'Địa chỉ email',
      emailPlaceholder: 'Nhập địa chỉ email của bạn',
      continue: 'Tiếp tục',
    },
  },
};
