import { Config } from '@/config/Config';

const PUBLIC_CHECK_HOST = 'https://connectivitycheck.gstatic.com';

/** Answers 204 to everybody. Development builds ask the local back end and so stay on this machine. */
export const connectivityCheckUrl = () =>
  `${Config.environmentType === 'DEV' ? Config.apiUrl : PUBLIC_CHECK_HOST}/generate_204`;
