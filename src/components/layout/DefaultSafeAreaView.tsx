import { styled } from '@/theme/styled';
import { SafeAreaViewComponent } from './SafeAreaViewComponent';

export const DefaultSafeAreaView = styled(SafeAreaViewComponent)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));
