/*
 * Lets the customer pick a direction, a position, a seat type and any number of extra features.
 * The screen works on a local copy of the choice that came with the route, so presses change
 * nothing outside it. Saving navigates to the delivery screen with the copy; going back navigates
 * there with the choice that was given. The groups are drawn from the tables below, which also
 * supply the message ids.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { RadioInputItem } from '@/components/forms/RadioInputItem';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { SeatingPrefs, SeatingPrefsToMessagesMapping } from '@/config/seatPreferences';
import { BasketButton } from '@/features/planner/BasketButton';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { SeatChoice, SeatFeature } from './deliveryParameters';

const { NONE, FORWARDS, BACKWARDS, AISLE, WINDOW, INDIVIDUAL, AIRLINE, TABLE } = SeatingPrefs;

/**
 * Each name is at once a key of SeatChoice, part of a message id and the React key, so it cannot
 * be changed in one place alone. NONE opens every group because a radio button cannot be unticked:
 * it is the way back to no preference. The const assertion keeps the literal types that the
 * message ids and the state update rely on.
 */
const radioGroups = [
  ['direction', [NONE, FORWARDS, BACKWARDS]],
  ['position', [NONE, AISLE, WINDOW, INDIVIDUAL]],
  ['seatType', [NONE, AIRLINE, TABLE]],
] as const;

/**
 * The order on the screen; the chosen features are kept in the order they were ticked instead.
 */
const features: readonly SeatFeature[] = [
  'quietCoach',
  'nearToilets',
  'powerSocket',
  'nearLuggageRack',
];

type SeatPreferencesProps = Pick<
  NativeStackScreenProps<PlanParameters, typeof Routes.PLAN_SEAT_PREFERENCES>,
  'navigation' | 'route'
>;

/** Which seat the customer would like; the delivery screen gets the answer. */
export const SeatPreferences = ({ navigation, route }: SeatPreferencesProps) => {
  const formatMessage = useFormatMessage();
  const { margins, fontSizes } = useTheme();
  // Undefined until a choice has been saved. It is kept apart from the local copy so that going
  // back can return it untouched.
  const given = route.params?.seatPreferences;
  // The defaults come first and the given choice is spread over them, so saved answers win. The
  // route is read on the first render only; later changes of its parameters do not reset the copy.
  const [choice, setChoice] = useState<SeatChoice>({
    direction: NONE,
    position: NONE,
    seatType: NONE,
    features: [],
    ...given,
  });

  // The parameters travel with the navigation, and pop returns to the delivery screen already in
  // the stack rather than opening another. The focus flag is set whether the customer saves or
  // not, since the screen reader has to find its place in both cases.
  const goBackWith = (seatPreferences?: SeatChoice) =>
    navigation.navigate(
      Routes.PLAN_DELIVERY,
      { seatPreferences, shouldFocusOnSeatPref: true },
      { pop: true },
    );

  const toggleFeature = (feature: SeatFeature, isTicked: boolean) => {
    // Removing the feature first means that ticking twice cannot store it twice. With powerSocket
    // ticked and then quietCoach, the list is powerSocket, quietCoach; unticking and ticking
    // powerSocket moves it to the end.
    const others = choice.features.filter((other) => other !== feature);
    setChoice({ ...choice, features: isTicked ? [...others, feature] : others });
  };

  return (
    <Screen
      title={formatMessage('deliveryScreen.seatPreferences.title')}
      onGoBack={() => goBackWith(given)}
      rightSection={<BasketButton />}
    >
      <Panel>
        <Heading role="heading">
          {formatMessage('deliveryScreen.seatPreferences.reserveSeating')}
        </Heading>
        {radioGroups.map(([field, codes]) => (
          <Group key={field} name={field} count={codes.length}>
            {codes.map((code, index) => {
              // The code is mapped to a message name; the same id with .sr added gives the spoken
              // label, which includes the position. FORWARDS, at index 1 of 3, is announced with
              // idx 2 and count 3.
              const id =
                `deliveryScreen.seatPreferences.${SeatingPrefsToMessagesMapping[code]}` as const;
              // Replaces the one answer of this group. Press and space bar share it, so both do
              // the same.
              const select = () => setChoice({ ...choice, [field]: code });
              return (
                <Pressable
                  key={code}
                  role="radio"
                  aria-checked={choice[field] === code}
                  aria-label={formatMessage(`${id}.sr`, { idx: index + 1, count: codes.length })}
                  onPress={select}
                  {...pressOnSpace(select)}
                >
                  <RadioInputItem
                    selected={choice[field] === code}
                    label={formatMessage(id)}
                    subTitle={
                      code === INDIVIDUAL
                        ? formatMessage('deliveryScreen.seatPreferences.firstClassOnly')
                        : undefined
                    }
                    labelStyle={{ marginRight: margins.xs2, fontSize: fontSizes.md }}
                    marginBottom={false}
                  />
                </Pressable>
              );
            })}
          </Group>
        ))}
        <Group name="features" count={features.length}>
          {features.map((feature, index) => (
            <FormCheckboxInput
              key={feature}
              label={formatMessage(`deliveryScreen.seatPreferences.${feature}`)}
              accessibilityLabel={formatMessage(`deliveryScreen.seatPreferences.${feature}.sr`, {
                idx: index + 1,
                count: features.length,
              })}
              labelSize={16}
              checkboxSize={24}
              value={choice.features.includes(feature)}
              onValueChange={(isTicked) => toggleFeature(feature, isTicked)}
            />
          ))}
        </Group>
        <Note
          aria-label={formatMessage('deliveryScreen.seatPreferences.seatPreferencesNoGuarantee.sr')}
        >
          {formatMessage('deliveryScreen.seatPreferences.seatPreferencesNoGuarantee')}
        </Note>
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          label={formatMessage('deliveryScreen.seatPreferences.savePreferences')}
          onPress={() => goBackWith(choice)}
        />
      </Panel>
    </Screen>
  );
};

interface GroupProps {
  name: (typeof radioGroups)[number][0] | 'features';
  /**
   * Used in the spoken label only: 3 for direction, 4 for position.
   */
  count: number;
  children: ReactNode;
}

/**
 * Gives a set of options its heading and role. The features may be combined and so form a plain
 * group; the others allow one answer and form a radiogroup. Section and heading carry the same
 * label, so the count is heard from either.
 */
const Group = ({ name, count, children }: GroupProps) => {
  const formatMessage = useFormatMessage();
  const label = formatMessage(`deliveryScreen.seatPreferences.${name}.sr`, { count });
  return (
    <Section role={name === 'features' ? 'group' : 'radiogroup'} aria-label={label}>
      <SecondaryText role="heading" aria-label={label}>
        {formatMessage(`deliveryScreen.seatPreferences.${name}`)}
      </SecondaryText>
      {children}
    </Section>
  );
};

const Panel = styled.View(({ theme: { semantic, margins, paddings } }) => ({
  gap: margins.md,
  padding: paddings.md,
  borderWidth: 2,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));

const Section = styled.View(({ theme: { semantic, margins, paddings } }) => ({
  gap: margins.md,
  paddingTop: paddings.md,
  borderTopWidth: 1,
  borderColor: semantic.line.primary,
}));

const Note = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
  textAlign: 'center',
}));
