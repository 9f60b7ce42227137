import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ComponentType, type RefObject, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { AlertsBell } from './AlertsBell';
import { HomeHeader } from './HomeHeader';
import type { HomeParameters } from './homeParameters';
import { WidgetPlaces } from './WidgetPlaces';

export type HomeProps = NativeStackScreenProps<HomeParameters, typeof Routes.HOME_MAIN>;

export type WidgetListProps = HomeProps & {
  scrollView: RefObject<ScrollView | null>;
  /** What `scrollView` scrolls. */
  content: RefObject<View | null>;
};

/** What a browser gets after the first screen; see `homeParts`. */
export interface HomeParts {
  readonly UnreadAlertsBell: ComponentType;
  readonly WidgetList: ComponentType<WidgetListProps>;
}

/**
 * The first screen of the app, which has to be there at once: until its parts have come it shows the places
 * of the widgets.
 */
export const Home = ({ parts, ...screen }: HomeProps & { parts?: HomeParts }) => {
  const formatMessage = useFormatMessage();
  const header = useRef<View>(null);
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  useOnLoadFocus(header);
  const Bell = parts?.UnreadAlertsBell ?? AlertsBell;

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      {/* Above what scrolls: a browser would scroll up to it. */}
      <SpokenTitle
        ref={header}
        accessible
        accessibilityRole="header"
        accessibilityLabel={formatMessage('homeScreen.sr.onScreenEnter')}
      />
      <Scroll ref={scrollView}>
        <Content ref={content}>
          <HomeHeader bell={<Bell />} />
          {parts ? (
            <parts.WidgetList {...screen} scrollView={scrollView} content={content} />
          ) : (
            <WidgetPlaces />
          )}
        </Content>
      </Scroll>
    </DefaultSafeAreaView>
  );
};

const SpokenTitle = styled.View({ height: 1 });

const Scroll = styled.ScrollView.attrs(() => ({ keyboardShouldPersistTaps: 'handled' }))({
  flex: 1,
});

const Content = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  paddingHorizontal: theme.paddings.md,
  paddingBottom: theme.paddings.lg,
}));
