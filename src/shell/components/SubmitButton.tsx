import { Button, Row, Spinner, Text, type ButtonProps } from '@/theme';

type SubmitButtonProps = Pick<ButtonProps, 'onPress' | 'backgroundColor'> & {
  children: string;
  isBusy: boolean;
  busyText?: string;
};

export function SubmitButton({ children, isBusy, busyText, ...props }: SubmitButtonProps) {
  return (
    <Button
      minHeight="$5"
      borderWidth={0}
      borderRadius="$5"
      accessibilityLabel={isBusy && busyText ? busyText : children}
      aria-busy={isBusy}
      disabled={isBusy}
      style={isBusy && { opacity: 0.7 }}
      {...props}
    >
      <Row alignItems="center" gap={8}>
        {isBusy && <Spinner color="white" />}
        {(!isBusy || busyText) && (
          <Text
            look="name"
            color="white"
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.8}
          >
            {isBusy ? busyText : children}
          </Text>
        )}
      </Row>
    </Button>
  );
}
