import type { Family } from '../http';
import { appConfig } from './appConfig';
import { connectivity } from './connectivity';
import { customers } from './customers';
import { documents } from './outside/documents';
import { push } from './outside/push';
import { remoteConfig } from './outside/remoteConfig';
import { updates } from './outside/updates';
import { webPages } from './outside/webPages';
import { postcodes } from './postcodes';
import { stations } from './stations';

/** Every family of paths. Earlier ones are asked first. */
export const families: readonly Family[] = [appConfig, postcodes, customers, stations];

/** The services of others that the app asks as well. They get no headers of ours, so none are checked. */
export const outsideFamilies: readonly Family[] = [
  connectivity,
  remoteConfig,
  updates,
  push,
  documents,
  webPages,
];
