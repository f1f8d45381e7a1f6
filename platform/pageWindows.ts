/**
 * For external pages on iOS, in every frame. New windows replace the page, as on Android. Otherwise, iOS would only
 * load the window's URL: forms would lose their data, and empty windows would stay white.
 */
export const openWindowsInPlace = `{
  const { open } = window;
  const { submit } = HTMLFormElement.prototype;

  const hasFrame = (view, name) => {
    try {
      const frames = [...view.document.querySelectorAll('iframe, frame')];
      return frames.some((frame) => frame.name === name || hasFrame(frame.contentWindow, name));
    } catch {
      // The browser hides the pages of other sites.
      return false;
    }
  };
  const isNewWindow = (name) =>
    !/^_(self|parent|top)$/i.test(name) &&
    name !== window.name &&
    ![window, parent, top].some((view) => hasFrame(view, name));

  window.open = (url = '', name, features) => {
    if (name && !isNewWindow(name)) return open(url, name, features);
    if (/^(about:blank)?$/i.test(url)) return open('', '_top');
    // Before the member has touched a frame, it can't replace the page. It can open a window, which replaces the page on iOS.
    return open(url, '_top') ?? open(url);
  };

  const redirect = (form, submitter) => {
    const base = document.querySelector('base[target]');
    const name = submitter?.getAttribute('formtarget') || form.getAttribute('target') || base?.target;
    if (!name || !isNewWindow(name)) return;
    const place = open('', '_top') ? '_top' : '_self';
    if (submitter) submitter.setAttribute('formtarget', place);
    else form.setAttribute('target', place);
  };
  addEventListener('submit', ({ target, submitter }) => redirect(target, submitter));
  HTMLFormElement.prototype.submit = function () {
    redirect(this);
    submit.call(this);
  };
}`;
