import type { Family } from '../http';
import { appConfig } from './appConfig';
import { customers } from './customers';
import { postcodes } from './postcodes';
import { stations } from './stations';

/** Every family of paths. Earlier ones are asked first. */
export const families: readonly Family[] = [appConfig, postcodes, customers, stations];
