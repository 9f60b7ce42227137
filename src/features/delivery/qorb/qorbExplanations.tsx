import { BulletPoint } from '@/components/layout/BulletPoint';
import { Config } from '@/config/Config';
import { QorbErrorBlocking } from '@/config/qorbs';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { CardText, ExpandableSection } from '../deliveryCard';

const benefits = [
  'plan.delivery.qorb.benefit1',
  'plan.delivery.qorb.benefit2',
  'plan.delivery.qorb.benefit3',
  'plan.delivery.qorb.benefit4',
] as const;

export const QorbBenefits = () => {
  const formatMessage = useFormatMessage();
  return (
    <ExpandableSection title={formatMessage('plan.delivery.qorb.moreInfoTitle')}>
      {benefits.map((benefit) => (
        <BulletPoint key={benefit}>{formatMessage(benefit)}</BulletPoint>
      ))}
    </ExpandableSection>
  );
};

interface QorbUnavailableProps {
  errors: readonly Readonly<Record<string, unknown>>[];
}

/** Says why the order's tickets cannot become mobile tickets. */
export const QorbUnavailable = ({ errors }: QorbUnavailableProps) => {
  const formatMessage = useFormatMessage();
  if (errors.some((error) => QorbErrorBlocking.TOO_MANY_TICKETS in error)) {
    return (
      <>
        <CardText>{formatMessage('plan.delivery.qorb.unavailable.title')}</CardText>
        <BulletPoint>{formatMessage('plan.delivery.qorb.unavailable.manyTickets')}</BulletPoint>
      </>
    );
  }
  return (
    <>
      <CardText>
        {formatMessage('plan.delivery.qorb.unavailable.titleGeneral', {
          brand: Config.appDisplayName,
        })}
      </CardText>
      <BulletPoint>{formatMessage('plan.delivery.qorb.unavailable.bullet.1')}</BulletPoint>
      <BulletPoint>{formatMessage('plan.delivery.qorb.unavailable.bullet.2')}</BulletPoint>
    </>
  );
};
