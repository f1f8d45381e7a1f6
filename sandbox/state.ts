import { randomUUID } from 'node:crypto';

import { allMembers, type Member } from './members';

/** The "public" token is used before sign-in. */
export type TokenOwner = Member | 'public';

/** Operations change the members' records directly, and keep all other data with `perSandbox`. */
export class SandboxState {
  readonly members = allMembers();
  /** Remote parameters changed through the control interface. Null removes a parameter. */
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

  expireSessions() {
    this.tokens.clear();
    this.tickets.clear();
  }
}

/** Keeps the data of an operation separately for each sandbox. */
export function perSandbox<Kept>(initial: (state: SandboxState) => Kept): (state: SandboxState) => Kept {
  const kept = new WeakMap<SandboxState, Kept>();
  return (state) => {
    if (!kept.has(state)) kept.set(state, initial(state));
    return kept.get(state)!;
  };
}
