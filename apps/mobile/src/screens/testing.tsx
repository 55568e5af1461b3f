// What the test of a screen needs, in one place.
export { closeApp, openInApp } from '../ui/app-testing';
export { goTo, route, router } from '../ui/router.testing';
export { button, press, pressOnceThere, tap } from '../ui/testing';
