/*
 * Registers the root component under the name stored in `appName.json`.
 */
import { App } from '@/app/App';
import { name } from '@/app/appName.json';
import { registerApp } from '@/platform/registerApp';

registerApp(name, App);
