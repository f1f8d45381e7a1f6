import { randomUUID } from 'node:crypto';

import { allMembers, type Member } from './members';

/** Whom a token of the gateway stands for: a member, or everybody before sign-in. */
export type TokenOwner = Member | 'public';

/**
 * What one sandbox knows while it runs. The members' records are changed in place;
 * anything else that an operation keeps has a `perSandbox` beside the operation.
 */
export class SandboxState {
  readonly members = allMembers();
  /** Remote parameters that were changed through the control interface; null leaves one out. */
  readonly parameters = new Map<string, string | null>();
  private tokens = new Map<string, TokenOwner>();
  private tickets = new Map<string, Member>();

  findMember(tipoIdentificacion: string, numIdentificacion: string): Member | undefined {
    return this.members.find(
      ({ persona: { datosBasicosGenericos: person } }) =>
        person.tipoIdentificacion === tipoIdentificacion && person.numIdentificacion === String(numIdentificacion),
    );
  }

  issueToken(owner: TokenOwner): string {
    const token = randomUUID();
    this.tokens.set(token, owner);
    return token;
  }

  tokenOwner(token: string): TokenOwner | undefined {
    return this.tokens.get(token);
  }

  /** A ticket-granting ticket ("TGT-…") or a service ticket ("ST-…"). */
  issueTicket(kind: 'TGT' | 'ST', member: Member): string {
    const ticket = `${kind}-${randomUUID()}`;
    this.tickets.set(ticket, member);
    return ticket;
  }

  ticketOwner(kind: 'TGT' | 'ST', ticket: string): Member | undefined {
    return ticket.startsWith(`${kind}-`) ? this.tickets.get(ticket) : undefined;
  }

  expireTokens() {
    this.tokens.clear();
  }

  /** Ends every session: neither tokens nor tickets count any more. */
  expireSessions() {
    this.tokens.clear();
    this.tickets.clear();
  }
}

/**
 * A place for what an operation keeps, apart for each sandbox:
 * `const requests = perSandbox<Request[]>(() => []);` and later `requests(state).push(request)`.
 */
export function perSandbox<Kept>(initial: (state: SandboxState) => Kept): (state: SandboxState) => Kept {
  const kept = new WeakMap<SandboxState, Kept>();
  return (state) => {
    if (!kept.has(state)) kept.set(state, initial(state));
    return kept.get(state)!;
  };
}
