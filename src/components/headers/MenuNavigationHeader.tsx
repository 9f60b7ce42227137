import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { NavigationHeader } from './NavigationHeader';

type MenuNavigationHeaderProps = Pick<NativeStackHeaderProps, 'navigation' | 'options'> & {
  /** Used when the screen sets no `headerTitle`. */
  titleKey: MessageId;
  rightSection?: ReactNode;
};

/** The header that a stack navigator renders for its screens. */
export const MenuNavigationHeader = ({
  navigation,
  options: { headerTitle },
  titleKey,
  rightSection,
}: MenuNavigationHeaderProps) => {
  const formatMessage = useFormatMessage();
  const ownTitle = typeof headerTitle === 'string' && headerTitle;

  return (
    <Frame edges={['top']}>
      <NavigationHeader
        multiLine
        title={ownTitle || formatMessage(titleKey)}
        onGoBackPressed={navigation.goBack}
        rightSection={rightSection}
      />
    </Frame>
  );
};

const Frame = styled(SafeAreaViewComponent)(({ theme }) => ({
  backgroundColor: theme.semantic.background.app,
}));
