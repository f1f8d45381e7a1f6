export { generateJWE, type JweRequest } from './generateJWE';
export { knownErrors } from './errors';
export { JweActions } from './JWEGenerator';
export { Jwe } from './Jwe';
export { cdns, environments } from './urls';
