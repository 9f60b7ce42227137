import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, type Ref, useContext, useRef } from 'react';
import { KeyboardAvoidingView, RefreshControl, type ScrollView, type View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import {
  NavigationHeader,
  type NavigationHeaderProps,
} from '@/components/headers/NavigationHeader';
import { isAndroid } from '@/platform/system';
import { useTask } from '@/services/tasks/useTask';
import { useGoBack } from '@/services/useGoBack';
import { styled } from '@/theme/styled';
import { DefaultSafeAreaView } from './DefaultSafeAreaView';

type HeaderProps = Pick<
  NavigationHeaderProps,
  | 'title'
  | 'titleSRLabel'
  | 'goBackSRLabel'
  | 'hideBackButton'
  | 'alertOnBackPress'
  | 'alertModalType'
  | 'rightSection'
>;

type Gap = 'sm' | 'md' | 'lg';

export type ScreenProps = HeaderProps & {
  children?: ReactNode;
  /** In place of one screen back: for the arrow, the phone's back button and the screen reader. */
  onGoBack?: () => void;
  /** Reads the screen's data again when the customer pulls it down. */
  refresh?: () => Promise<unknown>;
  /** For children that scroll by themselves, like lists. */
  hasOwnScroll?: boolean;
  /** For a screen without controls: keyboards scroll it. */
  isText?: boolean;
  /** Stays in place below what scrolls. */
  foot?: ReactNode;
  /** Between the children. */
  gap?: Gap;
  scrollRef?: Ref<ScrollView>;
  /** Of what scrolls. */
  testID?: string;
};

/** The frame of every ordinary screen: a title that is spoken on arrival, the way back, the content. */
export const Screen = ({
  children,
  onGoBack,
  refresh,
  hasOwnScroll = false,
  isText = false,
  foot,
  gap = 'lg',
  scrollRef,
  testID,
  ...header
}: ScreenProps) => {
  const spokenTitle = useRef<View>(null);
  useOnLoadFocus(spokenTitle);
  const goOneBack = useGoBack();
  const goBack = onGoBack ?? (header.hideBackButton ? undefined : goOneBack);
  const { run: pull, isRunning: isRefreshing } = useTask(async () => refresh?.());
  const isAboveTabs = useContext(BottomTabBarHeightContext) !== undefined;

  return (
    <DefaultSafeAreaView
      edges={isAboveTabs ? ['top', 'left', 'right'] : undefined}
      onAccessibilityEscape={goBack}
    >
      <NavigationHeader {...header} multiLine focusRef={spokenTitle} onGoBackPressed={goBack} />
      {/* iOS moves the content by itself. */}
      <Body behavior="padding" enabled={isAndroid() && !hasOwnScroll}>
        {hasOwnScroll ? (
          children
        ) : (
          <Content
            ref={scrollRef}
            testID={testID}
            $gap={gap}
            tabIndex={isText ? 0 : undefined}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
            refreshControl={
              refresh && <RefreshControl refreshing={isRefreshing} onRefresh={pull} />
            }
          >
            {children}
          </Content>
        )}
        {foot && <Foot>{foot}</Foot>}
      </Body>
    </DefaultSafeAreaView>
  );
};

const Body = styled(KeyboardAvoidingView)({ flex: 1 });

const Content = styled.ScrollView.attrs<{ $gap: Gap }>(({ theme, $gap }) => ({
  contentContainerStyle: {
    flexGrow: 1,
    gap: theme.margins[$gap],
    paddingHorizontal: theme.paddings.md,
    paddingBottom: theme.paddings.xxl,
  },
}))({ flex: 1 });

const Foot = styled.View(({ theme }) => ({ gap: theme.margins.md, padding: theme.paddings.md }));
