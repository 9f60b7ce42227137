import './src/platform/randomSource';
import { onScriptEnd } from './src/platform/scriptEnd';

onScriptEnd(() => require('./src/app/start'));
