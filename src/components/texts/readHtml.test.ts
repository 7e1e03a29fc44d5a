import { readHtml } from './readHtml';

const written = (html: string) =>
  readHtml(html).map((runs) =>
    runs.map(({ text, bold, href }) => `${text}${bold ? '*' : ''}${href ? `(${href})` : ''}`).join('|'),
  );

test.each([
  ['<p>Uno &amp; dos</p>\n<p>tres<br/>cuatro</p>', ['Uno & dos', 'tres', 'cuatro']],
  ['&iexcl;Te invit&oacute; I&ntilde;aki &Aacute;lvarez! &otra;', ['¡Te invitó Iñaki Álvarez! &otra;']],
  ['Ganan <b>los <i>dos</i></b> hoy', ['Ganan |los *|dos*| hoy']],
  ['<a href="https://lumo.example/a?b=1&amp;c=2">bases</a>', ['bases(https://lumo.example/a?b=1&c=2)']],
  // Only links to web pages are kept, and scripts never show.
  ['<a href="javascript:alert(1)">premio</a>', ['premio']],
  ['hola<script>alert("<b>1</b>")</script><img src=x onerror="alert(1)"> chau', ['hola| chau']],
  ['<b>sin cerrar', ['sin cerrar*']],
  ['', []],
])('%j is read as %j', (html, paragraphs) => {
  expect(written(html)).toEqual(paragraphs);
});
