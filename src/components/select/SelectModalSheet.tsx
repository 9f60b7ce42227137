import { type ComponentType, useCallback, useEffect, useRef } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { SelectOption, SelectOptionProps } from './selectOption';

const SCROLL_DELAY_MS = 100;
const RETRY_DELAY_MS = 600;

export interface SelectModalButton {
  readonly title: string;
  /** What a screen reader calls the button, unless it is "primary". */
  readonly sr?: string;
  readonly type?: string;
  readonly onPress?: () => void;
}

type SelectModalSheetProps<Option extends SelectOption> = {
  options: readonly Option[];
  selectedValue?: Option['value'];
  onSelect: SelectOptionProps<Option>['onSelect'];
  OptionComponent: ComponentType<SelectOptionProps<Option>>;
  OptionSeparatorComponent: ComponentType;
  header: string;
  subHeader?: string;
  fullHeight: boolean;
  buttons: readonly SelectModalButton[];
  dismissText: string;
  dismissLabel: string;
  onDismiss: () => void;
};

/** Scrolls to the selected option when the list appears, unless it is the first. */
const useScrollToChoice = <Option extends SelectOption>(
  options: readonly Option[],
  selectedValue?: Option['value'],
) => {
  const list = useRef<FlatList<Option>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const position = selectedValue ? options.findIndex(({ value }) => value === selectedValue) : -1;
  const scroll = useCallback(
    () => list.current?.scrollToIndex({ index: position, animated: true }),
    [position],
  );

  useEffect(() => {
    if (position <= 0) return;
    timer.current = setTimeout(scroll, SCROLL_DELAY_MS);
    return () => clearTimeout(timer.current);
  }, [position, scroll]);

  return {
    ref: list,
    onScrollToIndexFailed: ({ averageItemLength }: { averageItemLength: number }) => {
      timer.current = setTimeout(() => {
        list.current?.scrollToOffset({ offset: averageItemLength * position });
        // The first scroll only guesses, as rows differ in height; by now the rows around it are
        // rendered.
        timer.current = setTimeout(scroll, RETRY_DELAY_MS);
      }, RETRY_DELAY_MS);
    },
    // Stops scrolling as soon as the customer does.
    onScrollBeginDrag: () => clearTimeout(timer.current),
  };
};

export const SelectModalSheet = <Option extends SelectOption>({
  options,
  selectedValue,
  onSelect,
  OptionComponent,
  OptionSeparatorComponent,
  header,
  subHeader,
  fullHeight,
  buttons,
  dismissText,
  dismissLabel,
  onDismiss,
}: SelectModalSheetProps<Option>) => {
  const { height } = useWindowDimensions();
  const { semantic, fontSizes } = useTheme();
  const scrolling = useScrollToChoice(options, selectedValue);

  return (
    <>
      <Panel $maxHeight={fullHeight ? height : height * 0.6}>
        <Header>
          <Title role="heading">{header}</Title>
          {subHeader ? <SubTitle>{subHeader}</SubTitle> : null}
        </Header>
        <List
          {...scrolling}
          testID="SELECT_MODAL_LIST"
          role="radiogroup"
          aria-label={header}
          data={options}
          keyExtractor={({ label }) => label}
          renderItem={({ item }) => (
            <OptionComponent option={item} selectedValue={selectedValue} onSelect={onSelect} />
          )}
          ItemSeparatorComponent={OptionSeparatorComponent}
        />
        {buttons.length > 0 && <SelectModalLine />}
        {buttons.map(({ title, sr, type, onPress }, index) => (
          <ButtonBox key={title}>
            {type === 'primary' ? (
              <MainButton onPress={onPress}>{title}</MainButton>
            ) : (
              <OtherButton
                role="button"
                aria-label={sr}
                testID={`SELECT_MODAL_LIST_ADDITIONAL_ITEM_${index}_BTN`}
                onPress={onPress}
              >
                <OtherTitle>{title}</OtherTitle>
              </OtherButton>
            )}
          </ButtonBox>
        ))}
      </Panel>
      <DismissPanel>
        <TransparentButton
          fullWidth
          testId="SELECT_MODAL_DISMISS_BTN"
          aria-label={dismissLabel}
          labelColor={semantic.text.title}
          labelFontSize={fontSizes.md3}
          labelFontWeight={600}
          onPress={onDismiss}
        >
          {dismissText}
        </TransparentButton>
      </DismissPanel>
    </>
  );
};

export const SelectModalLine = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.border.primary,
}));

const Panel = styled.View<{ $maxHeight: number }>(({ theme, $maxHeight }) => ({
  flexShrink: 1,
  maxHeight: $maxHeight,
  overflow: 'hidden',
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Header = styled.View(({ theme }) => ({
  marginHorizontal: theme.margins.md,
  paddingVertical: theme.paddings.md,
  borderBottomWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: 19,
  textAlign: 'center',
}));

const SubTitle = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.xs,
  color: theme.semantic.text.secondary,
  fontSize: 16,
  textAlign: 'center',
}));

const List = styled(FlatList).attrs(({ theme }) => ({
  contentContainerStyle: {
    paddingHorizontal: theme.paddings.md,
    paddingBottom: theme.paddings.md,
  },
}))({ flexGrow: 0 });

const ButtonBox = styled.View(({ theme }) => ({ paddingHorizontal: theme.paddings.md }));

const MainButton = styled(PrimaryButton)(({ theme }) => ({ marginVertical: theme.margins.md }));

const OtherButton = styled.Pressable(({ theme }) => ({ paddingVertical: theme.paddings.md }));

const OtherTitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: 18,
  fontWeight: 'bold',
  textAlign: 'center',
}));

const DismissPanel = styled.View(({ theme }) => ({
  marginTop: 10,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));
