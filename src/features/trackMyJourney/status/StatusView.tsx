import type { ReactNode } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';

interface StatusViewProps {
  Picture: Icon;
  title: string;
  description?: string;
  /** Without it there is no way to try again. */
  onRetry?: () => void;
  onRetryLongPress?: () => void;
  /** Below the button. */
  children?: ReactNode;
}

/** Says why a screen has nothing to show. */
export const StatusView = ({
  Picture,
  title,
  description,
  onRetry,
  onRetryLongPress,
  children,
}: StatusViewProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Scroll>
      <Picture />
      <Texts role="alert">
        <Title>{title}</Title>
        {description && <Description>{description}</Description>}
      </Texts>
      {onRetry && (
        <PrimaryButton onPress={onRetry} onLongPress={onRetryLongPress}>
          {formatMessage('trackMyJourney.tryAgain')}
        </PrimaryButton>
      )}
      {children}
    </Scroll>
  );
};

const Scroll = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: theme.margins.lg,
    padding: theme.paddings.lg,
  },
}))({ flex: 1 });

const Texts = styled.View(({ theme }) => ({ rowGap: theme.margins.sm }));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
  textAlign: 'center',
}));

const Description = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
