import { type ReactNode, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { RadioRow } from '@/components/forms/RadioRow';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { TitleText } from '@/components/text/presets';
import { Config } from '@/config/Config';
import { DRClaimSortBy, DRClaimStatus, DRClaimType } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { Divider } from './ClaimCard';

/** The last choice of a group stays. */
const toggle = <Value,>(chosen: readonly Value[], value: Value) => {
  if (!chosen.includes(value)) {
    return [...chosen, value];
  }
  return chosen.length > 1 ? chosen.filter((one) => one !== value) : chosen;
};

type FiltersProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIMS_FILTERS>;

/** Chooses which claims the list shows, and in which order. */
export const DelayRepayClaimsFilters = ({ navigation, route }: FiltersProps) => {
  const formatMessage = useFormatMessage();
  const [claimTypes, setClaimTypes] = useState(route.params?.claimTypes ?? []);
  const [statuses, setStatuses] = useState(route.params?.statuses ?? []);
  const [sortBy, setSortBy] = useState(route.params?.sortBy);

  const handleSubmit = () =>
    navigation.navigate(Routes.DELAY_REPAY_CLAIMS, { claimTypes, statuses, sortBy }, { pop: true });

  return (
    <Screen
      title={formatMessage('drClaimsFilterScreen.title')}
      titleSRLabel={formatMessage('drClaimsFilterScreen.sr.title')}
    >
      <Card>
        <Heading>{formatMessage('drClaimsFilterScreen.filter')}</Heading>
        {!Config.isHVL &&
          keysOf(DRClaimType).map((name) => (
            <FormCheckboxInput
              key={name}
              label={formatMessage(`drClaimsFilterScreen.claimType.${toLower(name)}`)}
              value={claimTypes.includes(DRClaimType[name])}
              onValueChange={() => setClaimTypes(toggle(claimTypes, DRClaimType[name]))}
            />
          ))}
        {keysOf(DRClaimStatus).map((name) => (
          <FormCheckboxInput
            key={name}
            label={formatMessage(`drClaimsFilterScreen.status.${toLower(name)}`)}
            value={statuses.includes(DRClaimStatus[name])}
            onValueChange={() => setStatuses(toggle(statuses, DRClaimStatus[name]))}
          />
        ))}
        <Divider />
        <Heading>{formatMessage('drClaimsFilterScreen.sort')}</Heading>
        <Options>
          {keysOf(DRClaimSortBy).map((name) => (
            <RadioRow
              key={name}
              label={formatMessage(`drClaimsFilterScreen.sortBy.${toLower(name)}`)}
              isSelected={sortBy === DRClaimSortBy[name]}
              onSelect={() => setSortBy(DRClaimSortBy[name])}
            />
          ))}
        </Options>
        <Divider />
        <PrimaryButton onPress={handleSubmit}>
          {formatMessage('drClaimsFilterScreen.updateClaims')}
        </PrimaryButton>
      </Card>
    </Screen>
  );
};

const keysOf = <Table extends object>(table: Table) =>
  Object.keys(table) as (keyof Table & string)[];

/** Message ids end in the names of the options. */
const toLower = <Name extends string>(name: Name) => name.toLowerCase() as Lowercase<Name>;

const Heading = ({ children }: { children: ReactNode }) => (
  <TitleText role="heading">{children}</TitleText>
);

const Options = styled.View.attrs(() => ({ role: 'radiogroup' as const }))(({ theme }) => ({
  gap: theme.margins.sm,
}));
