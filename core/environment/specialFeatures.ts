/**
 * Defines named sets of switches and selects one of them for the build. `mode` starts from this
 * object, in which every flag is off, and its keys are also the only flag names that `mode`
 * accepts.
 */
const allOff = {
  withOpenModal: false,
  withAppDynamics: false,
  activeInactivity: false,
  foreverEnvironmentalProblems: false,
  environmentalProblems: false,
  saveResponse: false,
  saveErrors: false,
  withLocalMocks: false,
  withServiceMocksErrors: false,
  unavailability: false,
};

/**
 * The flags in `on` are spread last, so they override `allOff`. STORES, for example, names two
 * flags and gets those as true and the other eight as false.
 */
const mode = (name: string, ...on: (keyof typeof allOff)[]) =>
  Object.freeze({ mode: name, ...allOff, ...Object.fromEntries(on.map((flag) => [flag, true])) });

/** Test modes of a build. So far, only the mode's name is used, in error reports. Nothing reads the flags. */
export const SPECIAL_FEATURES_MODES = Object.freeze({
  DEVS: mode('DEVS', 'withOpenModal', 'saveErrors'),
  DEVS_TESTING: mode('DEVS_TESTING', 'withOpenModal', 'withAppDynamics', 'activeInactivity'),
  SAVE_RESPONSE: mode('SAVE_RESPONSE', 'withOpenModal', 'saveResponse', 'saveErrors'),
  SERVER_UNSTABLE: mode(
    'SERVER_UNSTABLE',
    'withOpenModal',
    'environmentalProblems',
    'saveResponse',
    'saveErrors',
    'withLocalMocks',
  ),
  TEST_SERVER_UNSTABLE: mode('TEST_SERVER_UNSTABLE', 'withOpenModal', 'withLocalMocks', 'withServiceMocksErrors'),
  SERVER_WITH_ERRORS: mode(
    'SERVER_WITH_ERRORS',
    'withOpenModal',
    'foreverEnvironmentalProblems',
    'environmentalProblems',
    'withLocalMocks',
  ),
  QA: mode('QA', 'withOpenModal', 'withAppDynamics', 'activeInactivity', 'saveErrors'),
  BUSINESS: mode('BUSINESS', 'withAppDynamics', 'activeInactivity', 'saveResponse', 'saveErrors'),
  STORES: mode('STORES', 'withAppDynamics', 'activeInactivity'),
});

/**
 * Selected in code and not by an environment variable. In DEVS, `withOpenModal` and `saveErrors`
 * are on.
 */
export const specialFeatures = SPECIAL_FEATURES_MODES.DEVS;
