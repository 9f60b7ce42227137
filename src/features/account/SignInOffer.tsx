import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';
import { styled } from '@/theme/styled';
import type { LoginParameters } from './authParameters';

interface SignInOfferProps {
  /** What the customer gains. */
  text: string;
  label: string;
  spokenLabel?: string;
  /** Among them, where the customer comes to afterwards. */
  login: LoginParameters;
}

/** Above a form that guests can fill in, too. */
export const SignInOffer = ({ text, label, spokenLabel, login }: SignInOfferProps) => (
  <Row>
    <Offer>{text}</Offer>
    <PrimaryButton
      fullWidth={false}
      accessibilityLabel={spokenLabel}
      onPress={() =>
        navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params: login, initial: true })
      }
    >
      {label}
    </PrimaryButton>
  </Row>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.md,
}));

const Offer = styled(SecondaryText)({ flexGrow: 1, flexShrink: 1, flexBasis: 180 });
