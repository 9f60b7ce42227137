import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryText } from '@/components/text/presets';
import { styled } from '@/theme/styled';

interface SignInOfferProps {
  text: string;
  button: string;
  /** For screen readers, if it says more than the button. */
  spokenButton?: string;
  onPress: () => void;
}

/** Above a form whose fields the account can fill in. */
export const SignInOffer = ({ text, button, spokenButton, onPress }: SignInOfferProps) => (
  <Row>
    <Text>{text}</Text>
    <PrimaryButton fullWidth={false} accessibilityLabel={spokenButton} onPress={onPress}>
      {button}
    </PrimaryButton>
  </Row>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.md,
}));

const Text = styled(SecondaryText)({ flexGrow: 1, flexShrink: 1, flexBasis: 180 });
