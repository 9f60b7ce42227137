/*
 * Wraps its children as the trigger of a bulletin page and builds the heading of that page from a
 * type icon and the title. The bulletin itself goes to the page unchanged, which does the opening
 * and closing, so no state is kept here.
 */
import type { PropsWithChildren } from 'react';
import { BulletinPage } from '@/components/bulletins/BulletinPage';
import { BulletinTypeIcon } from '@/components/bulletins/BulletinTypeIcon';
import { getJpBulletinType, type ServiceNotice } from '@/components/bulletins/bulletinRules';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { BulletinType } from '@/config/journeys';
import { styled } from '@/theme/styled';

type ServiceBulletinModalProps = PropsWithChildren<{
  bulletin: ServiceNotice;
  /**
   * When false the children are returned bare, with no page and no trigger around them.
   */
  pressable?: boolean;
}>;

/** Shows a whole bulletin, typed by the planner's grading. A press on `children` opens it. */
export const ServiceBulletinModal = ({
  children,
  bulletin,
  pressable = true,
}: ServiceBulletinModalProps) => {
  if (!pressable) {
    return children;
  }
  // A plain text carries no grading, so it counts as a disruption and serves as its own title.
  const isText = typeof bulletin === 'string';
  return (
    <BulletinPage
      trigger={children}
      bulletin={bulletin}
      heading={
        <TitleRow>
          <BulletinTypeIcon type={isText ? BulletinType.DISRUPTION : getJpBulletinType(bulletin)} />
          <Title>
            <HTMLRenderer source={isText ? bulletin : bulletin.title} />
          </Title>
        </TitleRow>
      }
    />
  );
};

const TitleRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Title = styled.View({ flex: 1 });
