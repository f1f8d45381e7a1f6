/*
 * Takes in files through a transfer that is opened, filled and then submitted. Opening stores an
 * empty list under a new payload ID, and the two links in the answer carry that ID to the later
 * steps. Uploads append to the list, possibly several times, and submitting either hands the
 * collected files on or checks a certificate form.
 */
import { randomUUID } from 'node:crypto';

import { badRequest, ok, type Operation } from '../operation';
import { perSandbox } from '../state';

import { attachDocuments } from './basicDataChanges';
import { validateCertificateForm } from './certificates';

const transfers = perSandbox(() => new Map<string, File[]>());

const path = '/files/rest/forms/v1/file_connect/payload';

const open: Operation = {
  name: 'getPayloadIdFileServer',
  method: 'GET',
  path,
  token: 'files',
  headers: {},
  handle({ state, origin }) {
    const payloadId = randomUUID();
    transfers(state).set(payloadId, []);
    const link = `${origin}${path}/${payloadId}`;
    return ok({ data: { payloadId, uploadFileLink: `${link}/upload`, submitFormLink: `${link}/submit` } });
  },
};

const upload: Operation = {
  name: 'uploadFilesMft',
  method: 'POST',
  path: `${path}/:payloadId/upload`,
  relayed: false,
  token: 'files',
  headers: { 'Content-Type': /^multipart\/form-data; boundary=/ },
  handle({ params, body, state }) {
    // getAll also returns plain text fields of this name as strings, so the filter keeps real
    // files only.
    const files = (body as FormData).getAll('filess').filter((part): part is File => part instanceof File);
    // Checked before anything is stored, so one empty file rejects the whole upload and leaves the
    // transfer as it was.
    if (!files.length || files.some(({ size }) => size === 0)) return badRequest('a file is missing or empty');
    const uploaded = transfers(state).get(params.payloadId!);
    uploaded?.push(...files);
    return uploaded ? ok() : badRequest('the transfer is unknown');
  },
};

/** Completes a transfer. Option "1" stores its files, and option "4" sends a certificate by e-mail. */
const submit: Operation = {
  name: 'submitFilesMft',
  method: 'POST',
  path: `${path}/:payloadId/submit`,
  relayed: false,
  token: 'files',
  headers: { 'Content-Type': 'multipart/form-data' },
  body: ['option', 'location', 'criteria'],
  handle({ params, body, state }) {
    const uploaded = transfers(state).get(params.payloadId!);
    if (!uploaded) return badRequest('the transfer is unknown');
    if (!['1', '4'].includes(body.option)) return badRequest('option is unknown');
    // Both helpers report a problem as text, and a falsy result means success.
    const wrong = body.option === '1' ? attachDocuments(uploaded, state) : validateCertificateForm(body, state);
    return wrong ? badRequest(wrong) : ok();
  },
};

export const fileServer: Operation[] = [open, upload, submit];
