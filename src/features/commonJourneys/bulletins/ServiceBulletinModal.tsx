/*
 * Opens a bulletin on its own page, under a heading made of its type and title. A bulletin comes
 * either as plain text or as a record, and the two differ in where the type and the title come
 * from. When pressing is turned off, the trigger is returned as it is.
 */
import type { PropsWithChildren } from 'react';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { BaseText } from '@/components/text/BaseText';
import { BulletinType } from '@/config/journeys';
import { styled } from '@/theme/styled';
import { BulletinPage } from './BulletinPage';
import { BulletinTypeIcon } from './BulletinTypeIcon';
import { getBulletinType, type ServiceNotice } from './bulletinRules';

type ServiceBulletinModalProps = PropsWithChildren<{
  bulletin: ServiceNotice;
  /**
   * When false, `children` are drawn but open nothing.
   */
  pressable?: boolean;
}>;

/**
 * `charAt` gives an empty string for empty text, so that case passes through unchanged.
 */
const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Shows a whole bulletin. A press on `children` opens it. */
export const ServiceBulletinModal = ({
  children,
  bulletin,
  pressable = true,
}: ServiceBulletinModalProps) => {
  if (!pressable) {
    return children;
  }
  // A bare string carries no type, so it counts as a disruption, and the string itself serves as
  // the title. The same check narrows the union, which is what lets `bulletin.title` compile
  // below.
  const isText = typeof bulletin === 'string';
  const type = isText ? BulletinType.DISRUPTION : getBulletinType(bulletin);
  return (
    <BulletinPage
      trigger={children}
      bulletin={bulletin}
      heading={
        <>
          <TypeRow>
            <BulletinTypeIcon type={type} />
            <TypeName>{capitalise(type)}</TypeName>
          </TypeRow>
          <HTMLRenderer source={isText ? bulletin : bulletin.title} />
        </>
      }
    />
  );
};

const TypeRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const TypeName = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));
