import { styled } from '@/theme/styled';
import { SafeAreaViewComponent } from './SafeAreaViewComponent';

/** The frame of an ordinary screen. */
export const DefaultSafeAreaView = styled(SafeAreaViewComponent)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));
