import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { BaseButtonProps } from './BaseButton';
import { PrimaryButton } from './PrimaryButton';

export const NextButton = (props: Omit<BaseButtonProps, 'children'>) => {
  const formatMessage = useFormatMessage();
  const { white } = useTheme().semantic.icon;
  return (
    <PrimaryButton
      accessibilityLabel={formatMessage('nextButton.label.sr')}
      spaceBetween
      {...props}
    >
      <Content>
        <Label>{formatMessage('nextButton.label')}</Label>
        <End>
          <Caret width={18} height={18} color={white} />
        </End>
      </Content>
    </PrimaryButton>
  );
};

const Content = styled.View({ flex: 1, alignItems: 'center', justifyContent: 'center' });

const Label = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md3,
  fontWeight: 500,
}));

const End = styled(View)({ position: 'absolute', right: 10 });
