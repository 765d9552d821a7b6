import type { Article } from './articles';

/** The part of the service's own research that comes month after month, in both languages. */
type Words = {
  sectors: [name: string, subcategory: string][];
  authors: string[];
  titles: ((sector: string) => string)[];
  tag: string;
  opening: (sector: string) => string;
  heading: string;
  table: [string, string, string];
  points: string[];
  quote: string;
  paragraphs: string[];
  longTitle: string;
};

const english: Words = {
  sectors: [
    ['lending', 'lending'],
    ['stablecoins', 'stablecoins'],
    ['gaming', 'gaming'],
    ['data storage', 'storage'],
    ['oracles', 'oracles'],
    ['bridges', 'bridges'],
    ['derivatives', 'derivatives'],
    ['staking', 'staking'],
    ['payments', 'payments'],
    ['privacy', 'privacy'],
    ['identity', 'identity'],
    ['rollups', 'rollups'],
    ['memes', 'memes'],
  ],
  authors: ['Mila Orlov', 'Jonas Becker', 'Priya Kaur', 'Rafael Silva', 'Erik Dahl'],
  titles: [
    (sector) => `The month in ${sector}`,
    (sector) =>
      `${sector[0]!.toUpperCase()}${sector.slice(1)}: who earns, who pays, and who only talks about it in long threads`,
    (sector) => `Five projects to know in ${sector}`,
    (sector) => `What the next unlocks mean for ${sector}`,
    (sector) => `A beginner’s map of ${sector}`,
    (sector) => `Why ${sector} looks cheap`,
    (sector) => `${sector[0]!.toUpperCase()}${sector.slice(1)} in numbers`,
  ],
  tag: 'Review',
  opening: (sector) =>
    `Prices tell little about ${sector}. We read the fees, the users and the calendars instead.`,
  heading: 'What changed',
  table: ['Quarter', 'Fees', 'Users'],
  points: [
    'Fees grew faster than prices.',
    'Half of the users came back within a month.',
    'Two teams publish their costs now.',
  ],
  quote: 'A chart shows what people hoped. The books show what they did.',
  paragraphs: [
    'The largest three projects took two thirds of all fees, and their share is growing. Smaller ones live from grants that end within the year.',
    'Most tokens reach the market in small, regular steps. The two exceptions are in our calendar, and both are known since the first day.',
    'Whoever compares valuations should take the fully diluted one: in this field every fourth token is still locked.',
  ],
  longTitle: 'The long read: how a market of ten thousand coins came to be',
};

const russian: Words = {
  sectors: [
    ['кредитование', 'lending'],
    ['стейблкоины', 'stablecoins'],
    ['игры', 'gaming'],
    ['хранение данных', 'storage'],
    ['оракулы', 'oracles'],
    ['мосты', 'bridges'],
    ['деривативы', 'derivatives'],
    ['стейкинг', 'staking'],
    ['платежи', 'payments'],
    ['приватность', 'privacy'],
    ['цифровая личность', 'identity'],
    ['роллапы', 'rollups'],
    ['мемы', 'memes'],
  ],
  authors: ['Мила Орлова', 'Йонас Беккер', 'Прия Каур', 'Рафаэл Силва', 'Эрик Даль'],
  titles: [
    (sector) => `Итоги месяца: ${sector}`,
    (sector) => `Кто зарабатывает, кто платит, а кто только пишет длинные посты. Тема разбора: ${sector}`,
    (sector) => `Пять проектов, которые стоит знать: ${sector}`,
    (sector) => `Ближайшие разлоки: ${sector}`,
    (sector) => `Карта для новичка: ${sector}`,
    (sector) => `Дёшево ли сейчас: ${sector}`,
    (sector) => `В цифрах: ${sector}`,
  ],
  tag: 'Обзор',
  opening: (sector) =>
    `Тема обзора: ${sector}. Цены говорят мало, поэтому мы смотрим на комиссии, пользователей и календари.`,
  heading: 'Что изменилось',
  table: ['Квартал', 'Комиссии', 'Пользователи'],
  points: [
    'Комиссии росли быстрее цен.',
    'Половина пользователей вернулась в течение месяца.',
    'Две команды теперь публикуют свои расходы.',
  ],
  quote: 'График показывает надежды. Отчётность показывает поступки.',
  paragraphs: [
    'Три крупнейших проекта собрали две трети всех комиссий, и их доля растёт. Небольшие живут на гранты, которые закончатся в этом году.',
    'Большинство токенов выходит на рынок малыми равными шагами. Два исключения стоят в нашем календаре, и оба известны с первого дня.',
    'Сравнивая оценки, берите полностью разводнённую: в этой области каждый четвёртый токен ещё заблокирован.',
  ],
  longTitle: 'Большой текст: как появился рынок из десяти тысяч монет',
};

const FIRST_ID = 800;
const LONG_READ_SECTIONS = 150;

/** `picture` gives the address of a drawing by its name. */
function bodyOf(words: Words, sector: string, sections: number, picture: (name: string) => string) {
  const [quarter, fees, users] = words.table;
  const rows = ['I', 'II', 'III', 'IV'].map(
    (name, index) => `<tr><td>${name}</td><td>$ ${12 + index * 7}M</td><td>${180 + index * 35}K</td></tr>`,
  );
  const section = (index: number) =>
    [
      `<h2>${words.heading}${sections > 1 ? ` ${index + 1}` : ''}</h2>`,
      ...words.paragraphs.map((text) => `<p>${text}</p>`),
      index % 4 === 0 ? `<img src="${picture(`${sector} ${index}`)}">` : '',
      index % 3 === 0 ? `<ul>${words.points.map((point) => `<li>${point}</li>`).join('')}</ul>` : '',
      index % 5 === 0 ? `<blockquote>${words.quote}</blockquote>` : '',
      index % 6 === 0
        ? `<table><tr><th>${quarter}</th><th>${fees}</th><th>${users}</th></tr>${rows.join('')}</table>`
        : '',
    ].join('');
  return `<p>${words.opening(sector)}</p>${Array.from({ length: sections }, (_, index) => section(index)).join('')}`;
}

function write(words: Words, language: string): Article[] {
  const monthly = words.titles.flatMap((title, form) =>
    words.sectors.map(([sector, subcategory], index) => ({
      title: title(sector),
      slug: `${language}-${subcategory}-${form + 1}`,
      subcategory,
      sector,
      sections: 1,
      author: words.authors[(form + index) % words.authors.length] ?? '',
    })),
  );
  const [sector = '', subcategory = ''] = words.sectors[0] ?? [];
  const longRead = {
    title: words.longTitle,
    slug: `${language}-long-read`,
    subcategory,
    sector,
    sections: LONG_READ_SECTIONS,
    author: words.authors[0] ?? '',
  };
  return [longRead, ...monthly].map((article, index) => ({
    ...article,
    id: FIRST_ID - index,
    category: 'research',
    tags: index % 6 === 5 ? [] : [words.tag, article.sector],
    age: 1 + index * 3.1,
    isFeatured: index < 3,
    isExclusive: index % 11 === 4,
    paragraphs: [],
    html: (picture: (name: string) => string) => bodyOf(words, article.sector, article.sections, picture),
  }));
}

export const articleSeries = { en: write(english, 'en'), ru: write(russian, 'ru') };
