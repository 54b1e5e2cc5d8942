import { typedRoute, requiredText, text } from '@/services/routes/typedRoute';
import { HardwareScreen } from '@/start-rental/hardware/HardwareScreen';

type Texts = {
  id: string;
  membership_id?: string;
  voucher_id?: string;
  end_by?: string;
  payment_method_id?: string;
  error_code?: string;
};

const hardwareRoute = typedRoute<Texts>('/hardware/[id]', {
  id: requiredText,
  membership_id: text,
  voucher_id: text,
  end_by: text,
  payment_method_id: text,
  error_code: text,
});

export default function Screen() {
  const texts = hardwareRoute.useParams();
  const returnAt = new Date(texts.end_by ?? '');

  return (
    <HardwareScreen
      id={texts.id}
      linkedChoices={{
        membershipId: texts.membership_id,
        voucherId: texts.voucher_id,
        returnAt: Number.isNaN(returnAt.getTime()) ? undefined : returnAt,
        cardId: texts.payment_method_id,
        errorCode: texts.error_code,
      }}
    />
  );
}
