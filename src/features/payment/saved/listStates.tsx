import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BannerComponent } from '@/components/status/BannerComponent';
import { BaseText } from '@/components/text/BaseText';
import { BannerState } from '@/config/home';
import { Bar, BarRow, PlaceholderCards } from '@/features/results/cards/PlaceholderCards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface InfoTextProps {
  text: string;
  withoutMarginBottom?: boolean;
}

export const InfoText = ({ text, withoutMarginBottom }: InfoTextProps) => (
  <BannerComponent
    state={BannerState.INFO}
    title={text}
    withoutMarginBottom={withoutMarginBottom}
  />
);

interface ErrorPanelProps {
  titleText: string;
  description: string;
  onPress: () => void;
  isLoading?: boolean;
  /** Gives what stands below the button. */
  renderExtraInfo?: () => ReactNode;
  actionTestID?: string;
}

/** Says that a list could not be read, and reads it again. */
export const ErrorPanel = ({
  titleText,
  description,
  onPress,
  isLoading = false,
  renderExtraInfo,
  actionTestID = 'action_button',
}: ErrorPanelProps) => {
  const formatMessage = useFormatMessage();
  return (
    <View>
      <BannerComponent state={BannerState.WARNING} title={`${titleText}.\n${description}`} />
      <PrimaryButton
        onPress={onPress}
        loading={isLoading}
        disabled={isLoading}
        testId={actionTestID}
      >
        {formatMessage(
          'menuScreen.paymentAndVoucherScreen.paymentCards.loadingCardNetworkError.button.title',
        )}
      </PrimaryButton>
      {renderExtraInfo?.()}
    </View>
  );
};

export const LoadingSkeleton = ({ numberOfItems }: { numberOfItems: number }) => (
  <View testID="loading_skeleton">
    <PlaceholderCards
      numberOfItems={numberOfItems}
      style={{ height: 170, justifyContent: 'space-between' }}
    >
      <Bar $width="50%" />
      <BarRow>
        <Bar $width="70%" />
      </BarRow>
    </PlaceholderCards>
  </View>
);

export const EmptyListWrapper = styled.View(({ theme }) => ({
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

export const CardTitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: 16,
  fontWeight: 'bold',
}));
