import { ActivityIndicator } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

type ScreenLoadingProps = { size?: 'large' | 'small'; fixedHeight?: boolean };

export const ScreenLoading = ({ size = 'large', fixedHeight = false }: ScreenLoadingProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Space $small={size === 'small'} $fixedHeight={fixedHeight} testID="SCREEN_LOADING">
      <ActivityIndicator
        size={size}
        color={useTheme().semantic.icon.secondary}
        accessible
        accessibilityLabel={formatMessage('general.loading.sr')}
      />
    </Space>
  );
};

const Space = styled.View<{ $small: boolean; $fixedHeight: boolean }>(
  ({ $small, $fixedHeight }) => ({
    ...($fixedHeight ? { height: 100 } : { flex: 1 }),
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: $small ? 10 : 0,
  }),
);
