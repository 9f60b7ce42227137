import { Fragment, type ReactNode } from 'react';
import { Card } from '@/components/layout/Card';
import { SmallText } from '@/components/text/presets';
import type { QorbsClassType } from '@/config/qorbs';
import { styled } from '@/theme/styled';
import type { ChangeoverOption } from '../changeoverRecords';
import { TicketClassOptionsItem } from './TicketClassOptionsItem';

export type OnPricePress = (customId: string, classType: QorbsClassType, isRefund: boolean) => void;

type TicketOptionsItemProps = Pick<
  ChangeoverOption,
  'customId' | 'routeDescription' | 'classOptions'
> & {
  children: ReactNode;
  /** Whether any option has been chosen. */
  isLoading: boolean;
  /** The chosen class, if it is one of this option. */
  loadingClassType?: QorbsClassType;
  onPricePress: OnPricePress;
};

/** A new ticket in all its classes. */
export const TicketOptionsItem = ({
  customId,
  routeDescription,
  classOptions,
  children,
  isLoading,
  loadingClassType,
  onPricePress,
}: TicketOptionsItemProps) => (
  <Card>
    {children}
    {routeDescription ? <SmallText>{routeDescription}</SmallText> : null}
    {classOptions.map(({ classType, changeoverCalculation }) => (
      <Fragment key={classType}>
        <Divider />
        <TicketClassOptionsItem
          classType={classType}
          changeoverCalculation={changeoverCalculation}
          isDisabled={isLoading}
          isLoading={isLoading && classType === loadingClassType}
          onPricePress={(...choice) => onPricePress(customId, ...choice)}
        />
      </Fragment>
    ))}
  </Card>
);

const Divider = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));
