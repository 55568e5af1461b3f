export { closeApp, openInApp } from '../ui/app-testing';
