import { TurboModuleRegistry } from 'react-native';

/**
 * Whether this phone build holds the native part of an outside service. It does if it has the service's
 * keys; otherwise the local version plays the service.
 */
export const hasModule = (name: string) => Boolean(TurboModuleRegistry.get(name));
