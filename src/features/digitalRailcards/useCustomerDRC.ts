import { useSelector } from '@/store/hooks';
import { getCustomerDRCs } from './digitalRailcardsSlice';

/** The customer's railcards as `useStoringCustomerDRC` has stored them. */
export const useCustomerDRC = () => useSelector(getCustomerDRCs);
