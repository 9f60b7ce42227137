/*
 * Chooses between a sign-in prompt, a loading sign and a failed read with a retry.
 */
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { useSession } from '@/services/session/useSession';
import { ReadFailure } from '../home/ReadFailure';
import { SignInForRequests } from './SignInForRequests';

interface MissingBookingProps {
  sysId?: string;
  isLoading: boolean;
  onRetry: () => unknown;
}

/** Stands where a booking would be, until it has been read. */
export const MissingBooking = ({ sysId, isLoading, onRetry }: MissingBookingProps) => {
  const { customerId } = useSession();
  // Asked first: without a customer the answer is to sign in, and sysId lets the prompt lead back
  // to this booking.
  if (!customerId) {
    return <SignInForRequests sysId={sysId} />;
  }
  return isLoading ? <ScreenLoading /> : <ReadFailure onRetry={onRetry} />;
};
