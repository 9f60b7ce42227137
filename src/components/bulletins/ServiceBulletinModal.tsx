import type { PropsWithChildren } from 'react';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { BulletinType } from '@/config/journeys';
import { BulletinHead } from './BulletinHead';
import { BulletinPage } from './BulletinPage';
import { BulletinTypeIcon } from './BulletinTypeIcon';
import { getBulletinType, type ServiceNotice } from './bulletinRules';

type ServiceBulletinModalProps = PropsWithChildren<{
  bulletin: ServiceNotice;
  pressable?: boolean;
}>;

/** Shows a whole bulletin. A press on `children` opens it. */
export const ServiceBulletinModal = ({
  children,
  bulletin,
  pressable = true,
}: ServiceBulletinModalProps) => {
  if (!pressable) {
    return children;
  }
  const isText = typeof bulletin === 'string';
  const type = isText ? BulletinType.DISRUPTION : getBulletinType(bulletin);
  return (
    <BulletinPage
      trigger={children}
      bulletin={bulletin}
      heading={
        <>
          <BulletinHead type={type}>
            <BulletinTypeIcon type={type} />
          </BulletinHead>
          <HTMLRenderer source={isText ? bulletin : bulletin.title} />
        </>
      }
    />
  );
};
