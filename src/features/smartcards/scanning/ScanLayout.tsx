/*
 * Lays out a scan screen in two states: instructions with the caller's content while waiting, then
 * a spinner with a loading text once isCardDetected is true. The caller owns that switch; nothing
 * here detects a card. The screen reader's focus goes through one ref, shared by the texts of both
 * states.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { ActivityIndicator, type Text } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface ScanLayoutProps {
  readonly title: string;
  readonly instructions: string;
  /**
   * Puts the instructions below the children instead of above them.
   */
  readonly areInstructionsLast?: boolean;
  readonly loadingText: string;
  readonly isCardDetected: boolean;
  /** Milliseconds until a screen reader says what to do. */
  readonly focusDelay?: number;
  /** Shown until there is a card. */
  readonly children: ReactNode;
}

export const ScanLayout = ({
  title,
  instructions,
  areInstructionsLast = false,
  loadingText,
  isCardDetected,
  focusDelay,
  children,
}: ScanLayoutProps) => {
  const navigation = useNavigation();
  const { semantic } = useTheme();
  // Attached to the instructions or to the loading text, never to both, because just one of them
  // is mounted at a time.
  const text = useRef<Text>(null);
  useOnLoadFocus(text, focusDelay);

  // Where the text leaves out a word, two blanks are left.
  const whatToDo = <Instructions ref={text}>{instructions.replace(/ {2,}/g, ' ')}</Instructions>;

  // The spinner is hidden from screen readers, and the loading text is a polite live region in its
  // place.
  return (
    <DefaultSafeAreaView edges={['top']}>
      <NavigationHeader titleSRLabel={title} onGoBackPressed={navigation.goBack} />
      <Body>
        <Title role="heading">{title}</Title>
        {isCardDetected ? (
          <>
            <Loading aria-hidden>
              <ActivityIndicator aria-hidden size="large" color={semantic.icon.secondary} />
            </Loading>
            <LoadingText ref={text} aria-live="polite">
              {loadingText}
            </LoadingText>
          </>
        ) : (
          <>
            {!areInstructionsLast && whatToDo}
            {children}
            {areInstructionsLast && whatToDo}
          </>
        )}
      </Body>
    </DefaultSafeAreaView>
  );
};

/**
 * With flexGrow the content is at least as tall as the scroll view, which gives growing spacers
 * among the children room to share, yet it can still scroll.
 */
const Body = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { flexGrow: 1, padding: theme.paddings.md },
}))({ flex: 1 });

const Instructions = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.md,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 'bold',
  textAlign: 'center',
}));

/**
 * Takes 250 + 2 × 60 = 370 in height, margins included.
 */
const Loading = styled.View({ height: 250, marginVertical: 60, justifyContent: 'center' });

/**
 * Builds on Instructions, so it has to be defined after it.
 */
const LoadingText = styled(Instructions)({ fontWeight: 'bold' });
